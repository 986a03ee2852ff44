#pragma once
#include "GamePopup.h"
#include "Question.h"

#include <QStringList>

// A list to pick from: co_await picker.Show(title, formations, current) gives the picked one's index, or -1.
class GenericStringPickerPopup : public GamePopup {
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("A member of its screen")
    Q_PROPERTY(QString title MEMBER title NOTIFY Changed)
    Q_PROPERTY(QStringList items MEMBER items NOTIFY Changed)
    Q_PROPERTY(QStringList hints MEMBER hints NOTIFY Changed)
    Q_PROPERTY(QStringList crests MEMBER crests NOTIFY Changed)
    Q_PROPERTY(int current MEMBER current NOTIFY Changed)
public:
    using GamePopup::GamePopup;

    Question<int>::Awaiter Show(const QString& question, const QStringList& listItems, int selection, const QStringList& itemHints = {},
                                const QStringList& itemCrests = {});
    Q_INVOKABLE void OnItemSelected(int index);
    void Hide() override;

private:
    QString title;
    QStringList items, hints, crests;   // hints: what each means, where its name doesn't say it
    int current = -1;
    Question<int> selectionTask{this, -1};
};
