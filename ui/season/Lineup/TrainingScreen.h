#pragma once
#include "AbstractMinorTeamScreen.h"
#include "Rows.h"

struct GeneratorRow {
    Q_GADGET
    QML_VALUE_TYPE(generatorRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString icon MEMBER icon)
    Q_PROPERTY(QString level MEMBER level)
    Q_PROPERTY(QString hint MEMBER hint)
    Q_PROPERTY(QString price MEMBER price)
public:
    QString name, icon, level, hint, price; // no price: as good as it gets
    bool operator==(const GeneratorRow&) const = default;
};

// The youth team's grounds. Each win brings fans and money, which build more of what earns training points.
class TrainingScreen : public AbstractMinorTeamScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString fans MEMBER fans NOTIFY Changed)
    Q_PROPERTY(QString money MEMBER money NOTIFY Changed)
    Q_PROPERTY(RowsModel* generators READ GetGenerators CONSTANT)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_TRAINING"; }
    Q_INVOKABLE void OnBuildClick(int index);

    RowsModel* GetGenerators() { return &generators; }

private:
    void UpdateUi() override;

    QString fans, money;
    Rows<GeneratorRow> generators;
};
