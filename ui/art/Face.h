#pragma once
#include "Pictures.h"

#include <array>

// A face is a text with a digit of 0 to z for each part, such as "21314413330003". Missing digits count as 0, too large ones wrap
// around, so that every text is a face.
struct Face {
    enum Part { Body, Skin, Jaw, Eyes, Iris, Brows, Nose, Mouth, Hair, HairColor, Beard, Glasses, Extra, Years, Shirt, PARTS };
    static constexpr int WOMEN_FROM = 3;            // the first body of a woman

    explicit Face(const QString& digits);
    QString ToString() const;
    int operator[](Part part) const { return choices[part]; }
    void Choose(Part part, int choice) { choices[part] = choice; }

    const Pictures::Entry& Choice(Part part) const { return Choices(part)[choices[part]]; }

    static const std::vector<Pictures::Entry>& Choices(Part part);

    // Somebody who looks natural. The same name is always the same person, who grows older.
    static Face Invent(const QString& name, bool isFemale, int age);

private:
    std::array<int, PARTS> choices;
};
