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
    virtual bool GetRemoteConfigBool(const QString& /*key*/, bool defaultValue) { return defaultValue; }
};

class AnalyticsSender : public IAnalyticsSender {};
