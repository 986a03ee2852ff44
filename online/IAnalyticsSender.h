#pragma once
#include "OrderedMap.h"

#include <QString>

#include <exception>

// What happens in the game, told to nobody, and the settings of the makers.
class IAnalyticsSender {
public:
    using Parameters = OrderedMap<QString, QString>;

    virtual ~IAnalyticsSender() = default;
    virtual void Init() = 0;
    virtual void SendEvent(const QString& eventName, const Parameters& parameters = {}) = 0;
    virtual void OnLevelStart(int day) = 0;
    virtual void OnLevelComplete(bool isSuccess, int day, const Parameters& args = {}) = 0;
    virtual void OnStadiumMoneyEarned(float money) = 0;
    virtual void OnStadiumMoneySpent(float money) = 0;
    virtual void OnTrainingPointsEarned(int points, const QString& source) = 0;
    virtual void OnTrainingPointsSpent(int points, const QString& source) = 0;
    virtual void OnCrash(const std::exception& error) = 0;
    virtual bool GetRemoteConfigBool(const QString& key, bool defaultValue) = 0;
    virtual int GetRemoteConfigInt(const QString& key, int defaultValue) = 0;
    virtual double GetRemoteConfigDouble(const QString& key, double defaultValue) = 0;
    virtual void OnTutorialStarted() = 0;
    virtual void OnTutorialStepFinished(int step) = 0;
    virtual void OnTutorialCompleted() = 0;
};

// Nobody here reads it: it goes to the logging category "quindrel.events", which is off. The makers' settings travel inside the game,
// so that no server can change a match.
class AnalyticsSender : public IAnalyticsSender {
public:
    void Init() override {}
    void SendEvent(const QString& eventName, const Parameters& parameters = {}) override;
    void OnLevelStart(int day) override;
    void OnLevelComplete(bool isSuccess, int day, const Parameters& args = {}) override;
    void OnStadiumMoneyEarned(float money) override;
    void OnStadiumMoneySpent(float money) override;
    void OnTrainingPointsEarned(int points, const QString& source) override;
    void OnTrainingPointsSpent(int points, const QString& source) override;
    void OnCrash(const std::exception& error) override;
    bool GetRemoteConfigBool(const QString& key, bool defaultValue) override;
    int GetRemoteConfigInt(const QString& key, int defaultValue) override;
    double GetRemoteConfigDouble(const QString& key, double defaultValue) override;
    void OnTutorialStarted() override;
    void OnTutorialStepFinished(int step) override;
    void OnTutorialCompleted() override;
};
