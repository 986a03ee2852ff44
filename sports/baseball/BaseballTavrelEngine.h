#pragma once
#include "BaseTavrelEngine.h"
#include "BaseballRecap.h"
#include "TavrelMagazineData.h"

class BaseballBatter;
class BaseballPlayer;
class BaseballSeason;

// Baseball's paper tells the user's matches inning by inning, and brings out a magazine.
class BaseballTavrelEngine : public BaseTavrelEngine {
public:
    BaseballTavrelEngine();
    QString CreateArticleAboutAllStarGame(const PersonaCommentator& author, const TeamsAndPlayers& first, const TeamsAndPlayers& second, const QString& score,
                                          const QString& winner, const QString& city, const QString& firstCoach, const QString& secondCoach) override;
    QString CreateArticleAboutDefendersOfYear(const PersonaCommentator& author, const TeamsAndPlayers& players);
    void CreateArticleAboutGamescore(Season& season, const GameScore& score, const QString& gameDayId) override;

    // An issue has up to four pieces of different kinds; none at all: it doesn't appear.
    QString CreateArticleForMagazine(BaseballSeason& season, IPersonaEngine& personaEngine, IPostmanEngine& postmanEngine, int issue);

private:
    static TavrelMagazineData ReadMagazine();
    QString GetSubArticleForMagazine(BaseballSeason& season, TavrelMagazineSample::ArticleType type) const;

    RecapTexts recapTexts;
    TavrelMagazineData magazineData;
};
