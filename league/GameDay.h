#pragma once
#include <QString>

#include <memory>

// A day of the schedule, kept as a record of its own.
class GameDay {
public:
    QString id;

    GameDay();
    virtual ~GameDay() = default;
    virtual void PrepareForSave() = 0;      // drops the detail that only recent days keep
};

class IGameDayCreator {
public:
    virtual ~IGameDayCreator() = default;
    virtual void AddNewGameDay(const std::shared_ptr<GameDay>& gameDay) = 0;
};
