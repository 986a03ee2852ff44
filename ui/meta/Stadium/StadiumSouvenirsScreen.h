#pragma once
#include "StadiumBaseScreen.h"

#include <QVariantList>

// One place of the ground, and the monuments that stand there.
struct SouvenirSectionRow {
    Q_GADGET
    QML_VALUE_TYPE(souvenirSectionRow)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QStringList ids MEMBER ids)
    Q_PROPERTY(QStringList names MEMBER names)
    Q_PROPERTY(QStringList details MEMBER details)
    Q_PROPERTY(QStringList icons MEMBER icons)
    Q_PROPERTY(bool hasRoom MEMBER hasRoom)
public:
    QString name;
    QStringList ids, names, details, icons;
    bool hasRoom = true;
};

// What reminds of great days, place by place, and how long the builders still need.
class StadiumSouvenirsScreen : public StadiumBaseScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariantList sections MEMBER sections NOTIFY Changed)
    Q_PROPERTY(QString building MEMBER building NOTIFY Changed)
public:
    QString GetScreenNameForAnalytics() const override { return "SCREEN_SOUVENIRS_LIST"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::SOUVENIRS; }

    Q_INVOKABLE void OnAddSouvenirClick(int section);
    Q_INVOKABLE void OnSouvenirClick(const QString& id);
    Q_INVOKABLE void OnSecondPassed() { UpdateUi(); }

    static QString GetIcon(StadiumSouvenir::SouvenirMonumentType type);

private:
    void UpdateUi() override;

    QVariantList sections;          // of SouvenirSectionRow
    QString building;
};
