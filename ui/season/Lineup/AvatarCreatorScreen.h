/*
 * Holds the state of the face editor and the handlers its QML calls. The texts, the portraits and
 * the chosen category share one Changed signal, while the face parts on offer reach QML as a list
 * model of FacePartRow. The list and the preview popup are members of the screen, so the pointers
 * handed to QML stay the same as long as the screen lives.
 */
#pragma once
#include "AbstractPlayerScreen.h"
#include "Face.h"
#include "GameBottomSheet.h"
#include "Rows.h"

class SportsPlayer;

struct FacePartRow {
    Q_GADGET
    QML_VALUE_TYPE(facePartRow)
    Q_PROPERTY(QString portrait MEMBER portrait)
    Q_PROPERTY(bool isChosen MEMBER isChosen)
public:
    QString portrait; // the face with this part
    bool isChosen = false;
    // Compares both fields, so a part that has just been chosen differs from its former row even
    // though its portrait is the same.
    bool operator==(const FacePartRow&) const = default;
};

// Gives a player another face, part by part, or one of those the game has ready.
class AvatarCreatorScreen : public AbstractPlayerScreen {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString name MEMBER name NOTIFY Changed)
    Q_PROPERTY(QString portrait MEMBER portrait NOTIFY Changed)
    Q_PROPERTY(QString readyPortrait MEMBER readyPortrait NOTIFY Changed)
    Q_PROPERTY(QStringList categories MEMBER categories NOTIFY Changed)
    Q_PROPERTY(int category MEMBER category NOTIFY Changed)
    Q_PROPERTY(RowsModel* items READ GetItems CONSTANT)
    Q_PROPERTY(GameBottomSheet* previewPopup READ GetPreviewPopup CONSTANT)
public:
    void OnNavigateTo(INavigationArgs args, bool fromBack) override;
    QString GetScreenNameForAnalytics() const override { return "SCREEN_AVATAR_CREATOR"; }
    std::optional<FxManager::AvailableMusics> GetMusic() const override { return FxManager::RANDOM_EVENT; }

    Q_INVOKABLE void OnCategorySelected(int index);
    Q_INVOKABLE void OnItemSelected(int index);
    Q_INVOKABLE void OnPickRandomPortraitClick();
    Q_INVOKABLE void OnValidatePreviewClick();
    Q_INVOKABLE void OnSaveClick();

    RowsModel* GetItems() { return &items; }
    GameBottomSheet* GetPreviewPopup() { return &previewPopup; }

private:
    // The properties are plain members, and assigning them in C++ notifies nobody: QML sees new
    // values once Changed is emitted.
    void UpdateUi();
    void OnAvatarCreated();
    std::vector<int> GetChoices() const;

    // Shared ownership keeps the player alive while his face is being edited.
    std::shared_ptr<SportsPlayer> selectedPlayer;
    Face face{""};
    bool isFemale = false;
    int category = 0;
    QString name, shirt, portrait, readyPortrait;
    QStringList categories;
    Rows<FacePartRow> items;
    GameBottomSheet previewPopup{this};
};
