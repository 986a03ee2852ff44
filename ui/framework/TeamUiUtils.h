#pragma once
#include "ClubView.h"

#include <QCoro/QCoroTask>

#include <QString>

struct Face;
class INpc;
class SportsPlayer;
class SportsTeam;
struct UniversityMetadata;

// Addresses of the pictures of clubs, cities, countries and faces, ready for an Image: drawn by the game, or the user's own.
namespace TeamUiUtils {

QString GetTeamBackground(const QString& city, const QString& color);
QString GetStreet(const QString& city, const QString& color); // where basketball is played there after work
QString GetCountryBackground(const QString& country, const QString& color);
QString GetStadium(int size, const QString& color); // 1 to 5
QString GetTeamLogo(const QString& logo, const QString& color);
QString GetTeamLogo(const SportsTeam& team);
QString GetCrest(const UniversityMetadata& university);
QString GetHelmet(const SportsTeam& team);      // of American football
ClubView GetClub(const SportsTeam& team);

// In his club's shirt: the user's own picture of him, the face he was given, or one that nobody else has
// (none if the user founded his league without faces).
QString GetPortrait(const SportsPlayer& player, const QString& color);
QString GetPortrait(const INpc& person, int age, const QString& color);     // of a coach or a scout
QString GetFace(const Face& face, const QString& color);
QString GetPlayerFace(const Face& face, const QString& color);
Face FindFace(const SportsPlayer& player);  // made for him in the game, or his own
QString GetAvatar(const Face& face);        // what is kept of a face that was made for somebody
QString GetRandomAvatar(bool isFemale);     // "default/avatar_man_12"

// The id of a new logo, which the team then keeps; none when the address gives no picture.
QCoro::Task<QString> TryToDownloadCustomLogo(QString url);

// The user's own picture of a player, fetched when it isn't here yet; none when the address gives none.
QCoro::Task<QString> GetCustomAvatar(QString avatarUrl, QString playerId);
void ClearAvatarCache(const QString& playerId);

}
