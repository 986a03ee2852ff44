/*
 * Turns clubs, places and people into picture addresses. Most are requests to the "art" image
 * provider, made of a folder, a name and the club's colour; logos and avatars of the user's own
 * are PNG files in the save folders and come first where they exist. Downloads write those files,
 * and the getters find them again by id, so an id is checked before it becomes part of a path.
 */
#include "TeamUiUtils.h"
#include "ColorUtils.h"
#include "DataContainer.h"
#include "Face.h"
#include "HttpFileHelper.h"
#include "Logger.h"
#include "Npc.h"
#include "RandomExtension.h"
#include "SaveManager.h"
#include "Season.h"
#include "SoccerSeasonConfig.h"
#include "Sport.h"
#include "SportTables.h"
#include "SportsTeam.h"
#include "UniversityEngine.h"

#include <QBuffer>
#include <QDir>
#include <QFileInfo>
#include <QImageReader>
#include <QRandomGenerator>
#include <QRegularExpression>
#include <QSaveFile>
#include <QUrl>

namespace {

QString ArtAddress(const QString& kind, const QString& name, const QString& color) {
    return "image://art/gfx/" + kind + QString(name).toLower().replace(' ', '_') + "?club=" + ColorUtils::ParseColor(color).name().mid(1);
}

QString PlayerAddress(const QString& face, const QString& color) {
    return ArtAddress("portraits/" + Sport::Current().Tables().Shirts() + "/", face, color);
}

// Ids also come from imports and other users' clubs: only what can be one of ours becomes the name of a file.
bool IsPictureId(const QString& id) {
    static const QRegularExpression ours("^[A-Za-z0-9-]{1,40}$");
    return ours.match(id).hasMatch();
}

constexpr QLatin1String MADE_FACE("default/kit/"); // what is kept of a face from the editor: its digits follow

QString LogoPath(const QString& id) { return SaveManager::DetermineSavePath("CustomLogos") + id + ".png"; }
QString AvatarPath(const QString& playerId) { return SaveManager::DetermineSavePath("Avatars") + "avatar_" + playerId + ".png"; }

// None when there is no such file. The time keeps a picture apart from the one it has replaced.
QString FileAddress(const QString& path) {
    const QFileInfo file(path);
    if (!file.exists()) return {};
    return QUrl::fromLocalFile(path).toString() + "?" + QString::number(file.lastModified().toMSecsSinceEpoch());
}

// QSaveFile writes beside the target and replaces it on commit: if a step fails, the earlier
// picture stays and the result is false.
bool SavePicture(const QImage& picture, const QString& path) {
    QDir().mkpath(QFileInfo(path).path());
    QSaveFile file(path);
    return file.open(QFile::WriteOnly) && picture.save(&file, "PNG") && file.flush() && file.commit();
}

// Kept as the square at its top left.
QCoro::Task<bool> DownloadImageAtUrl(QString url, QString path) {
    QByteArray bytes = co_await HttpFileHelper::Download(url);
    // The buffer reads straight from bytes, so bytes must outlive it and the reader.
    QBuffer buffer(&bytes);
    QImageReader reader(&buffer);
    const QImage picture = reader.read();
    // A download that brought nothing ends here too, as no picture can be read from it.
    if (picture.isNull()) {
        Logger::LogWarning("Custom image - None at " + url + ": " + reader.errorString());
        co_return false;
    }
    // A picture of 300 by 200 is kept as the 200 by 200 at its left.
    const int side = std::min(picture.width(), picture.height());
    co_return SavePicture(picture.copy(0, 0, side, side), path);
}

}

QString TeamUiUtils::GetTeamBackground(const QString& city, const QString& color) { return ArtAddress("cities/city_", city, color); }
QString TeamUiUtils::GetStreet(const QString& city, const QString& color) { return ArtAddress("streets/city_", city, color); }

QString TeamUiUtils::GetCountryBackground(const QString& country, const QString& color) {
    return ArtAddress("countries/country_", country, color);
}

QString TeamUiUtils::GetStadium(int size, const QString& color) {
    static const QHash<QString, QString> HALLS = {{"Gridiron", "gridirons"}, {"Diamond", "ballparks"}, {"Rink", "rinks"}, {"Court", "courts"}};
    // A sport whose ground isn't in the table plays in "stadiums". For "Rink" and size 3 the name
    // is "rinks/stadium_3".
    return ArtAddress(HALLS.value(Sport::Current().Tables().Ground(), "stadiums") + "/stadium_", QString::number(size), color);
}

QString TeamUiUtils::GetTeamLogo(const QString& logo, const QString& color) { return ArtAddress("teams/ic_team_", logo, color); }

QString TeamUiUtils::GetTeamLogo(const SportsTeam& team) {
    // If the id is unfit or its file isn't on this device, the drawn crest takes over.
    const QString custom = IsPictureId(team.CustomLogoUrl) ? FileAddress(LogoPath(team.CustomLogoUrl)) : "";
    return custom.isEmpty() ? GetTeamLogo(team.Logo, team.Color) : custom;
}

QString TeamUiUtils::GetCrest(const UniversityMetadata& university) {
    return GetTeamLogo(university.Logo, UniversityEngine::GetInstance().GetUniversityColor(university));
}

// Tries in turn the user's own file, a face from the editor, a ready-made portrait and an invented
// face. The invented one is left out if the season has automatic portraits switched off; without a
// season it is still given.
QString TeamUiUtils::GetPortrait(const SportsPlayer& player, const QString& color) {
    const QString given = DataContainer::Instance().GetPlayerAvatar(player.Id);
    // The file counts only while the player has an avatar entry; a file left behind without one is
    // ignored.
    const QString own = IsPictureId(player.Id) && !given.isEmpty() ? FileAddress(AvatarPath(player.Id)) : "";
    if (!own.isEmpty()) return own;
    // This must be tested before "default/", with which such a face begins as well: its digits
    // would otherwise be taken for the name of a portrait.
    if (given.startsWith(MADE_FACE)) return GetPlayerFace(FindFace(player), color);
    // "default/avatar_man_12" leaves "avatar_man_12".
    if (given.startsWith("default/")) return PlayerAddress(given.section('/', 1), color);
    const auto season = DataContainer::Instance().GetSeason();
    if (season && !season->SeasonConfig->AreAutoPortraitsEnabled) return {};
    return GetPlayerFace(FindFace(player), color);
}

// Those with a portrait that has a name, such as Odric, always look like themselves.
QString TeamUiUtils::GetPortrait(const INpc& person, int age, const QString& color) {
    const QString avatar = person.GetAvatar();
    // An avatar that is empty or ends in a digit is shared, so the face is derived from the
    // person's id instead; any other name is itself the source of the face.
    const bool isOneOfMany = avatar.isEmpty() || avatar.back().isDigit();
    return GetFace(Face::Invent(isOneOfMany ? person.GetId() : avatar, person.IsFemale(), age), color);
}

// A legend has the same face in every club that signs him.
Face TeamUiUtils::FindFace(const SportsPlayer& player) {
    const QString given = DataContainer::Instance().GetPlayerAvatar(player.Id);
    // What follows the prefix is the text that GetAvatar wrote, so the two must change together.
    if (given.startsWith(MADE_FACE)) return Face(given.mid(MADE_FACE.size()));
    return Face::Invent(player.IsLegendary() ? player.UniqueId : player.Id, player.IsFemale(), player.Age);
}

QString TeamUiUtils::GetAvatar(const Face& face) { return MADE_FACE + face.ToString(); }

// The club decides on the colours and the pattern, the sport on the sleeves.
QString TeamUiUtils::GetFace(const Face& face, const QString& color) { return ArtAddress("portraits/kit/", face.ToString().left(Face::Shirt), color); }
QString TeamUiUtils::GetPlayerFace(const Face& face, const QString& color) { return PlayerAddress(face.ToString().left(Face::Shirt), color); }

QString TeamUiUtils::GetRandomAvatar(bool isFemale) {
    // The upper bound is excluded: 0 to 26 for women, 0 to 53 for men.
    const int face = QRandomGenerator::global()->bounded(isFemale ? 27 : 54);
    return QString("default/avatar_%1_%2").arg(isFemale ? "female" : "man").arg(face);
}

QString TeamUiUtils::GetHelmet(const SportsTeam& team) { return ArtAddress("helmets/ic_team_", team.Logo, team.Color); }

ClubView TeamUiUtils::GetClub(const SportsTeam& team) {
    return {team.Id, team.ToString(), GetTeamLogo(team), ColorUtils::ParseColor(team.Color)};
}

// Each call makes a new id, so a new logo doesn't overwrite the one in use. The id is handed out
// only when its file has been saved.
QCoro::Task<QString> TeamUiUtils::TryToDownloadCustomLogo(QString url) {
    const QString id = RandomExtension::GenerateShortId();
    const bool isHere = co_await DownloadImageAtUrl(url, LogoPath(id));
    co_return isHere ? id : QString();
}

QCoro::Task<QString> TeamUiUtils::GetCustomAvatar(QString avatarUrl, QString playerId) {
    if (!IsPictureId(playerId)) co_return QString();
    const QString path = AvatarPath(playerId);
    // The result isn't needed: after a failed download there is no file, and FileAddress returns
    // an empty address. A file that is already here is not fetched again, even for another
    // avatarUrl.
    if (!QFileInfo::exists(path)) co_await DownloadImageAtUrl(avatarUrl, path);
    co_return FileAddress(path);
}

// Has to be called before GetCustomAvatar can fetch a changed picture for the same player.
void TeamUiUtils::ClearAvatarCache(const QString& playerId) {
    if (IsPictureId(playerId)) QFile::remove(AvatarPath(playerId));
}
