#pragma once
#include <QString>

#include <exception>

// What the game would tell its makers. Nothing leaves this machine.
class IAnalyticsSender {
public:
    virtual ~IAnalyticsSender() = default;
    virtual void Init() {}
    virtual void SendEvent(const QString& /*name*/) {}
    virtual void OnCrash(const std::exception&) {}
    virtual void OnStadiumMoneyEarned(float /*money*/) {}
    virtual void OnTrainingPointsEarned(int /*points*/, const QString& /*source*/) {}
    virtual void OnTrainingPointsSpent(int /*points*/, const QString& /*source*/) {}
    virtual void OnTutorialStepFinished(int /*step*/) {}
    virtual void OnTutorialCompleted() {}
    virtual void OnLevelStart(int /*level*/) {}
    virtual void OnLevelComplete(bool /*isSuccess*/, int /*level*/) {}
    virtual int GetRemoteConfigInt(const QString& /*key*/, int defaultValue) { return defaultValue; }
    virtual double GetRemoteConfigDouble(const QString& /*key*/, double defaultValue) { return defaultValue; }
    virtual bool GetRemoteConfigBool(const QString& /*key*/, bool defaultValue) { return defaultValue; }
};

class AnalyticsSender : public IAnalyticsSender {};
