/*
 * A sheet that asks one question, whether the team was edited, and keeps the drafts until it is
 * answered. QML can write the name and city straight into their properties, and the crest is
 * worked out from the drafted logo.
 */
#pragma once
#include "GameBottomSheet.h"
#include "TeamLogoPicker.h"

#include <QColor>

class MinorTeam;

// The youth team's name, city and crest: if (co_await editSheet.Edit(minorTeam)) … something has changed.
class EditMinorTeamSheet : public GameBottomSheet {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString teamName MEMBER teamName NOTIFY Changed)
    Q_PROPERTY(QString cityName MEMBER cityName NOTIFY Changed)
    Q_PROPERTY(QString nameProblem MEMBER nameProblem NOTIFY Changed)
    Q_PROPERTY(QString crest READ GetCrest NOTIFY Changed)
    Q_PROPERTY(TeamLogoPicker* logoPicker READ GetLogoPicker CONSTANT)
public:
    using GameBottomSheet::GameBottomSheet;

    QCoro::Task<bool> Edit(std::shared_ptr<MinorTeam> team);
    Q_INVOKABLE void OnSelectLogoClick();
    Q_INVOKABLE void OnValidateClick();
    // Closing the sheet this way also ends the wait in Edit.
    void Hide() override;

    TeamLogoPicker* GetLogoPicker() { return &logoPicker; }

private:
    QString GetCrest() const;

    // Null until the first Edit, when the crest is an empty string.
    std::shared_ptr<MinorTeam> minorTeam;
    QString teamName, cityName, nameProblem, selectedLogo;
    TeamLogoPicker logoPicker{this};
    Question<bool> editing{this, false};
};
