/*
 * Writes game events as debug lines to a logging category and answers settings from a resource
 * file. Level and tutorial events go through SendEvent, money and training points through
 * OnResource, and the progress of a level through OnProgress as well. The getters share Configured
 * and fall back to the caller's default when a value is absent or unreadable.
 */
#include "IAnalyticsSender.h"
#include "JsonConverter.h"

#include <QLoggingCategory>

namespace {

// The warning threshold keeps debug lines off unless logging rules turn them on. While off,
// qCDebug doesn't evaluate what is streamed, so no JSON is built.
Q_LOGGING_CATEGORY(events, "quindrel.events", QtWarningMsg)

void OnProgress(const char* status, int day, int score = 0) { qCDebug(events) << "progression" << status << day << score; }
void OnResource(const char* flow, const char* currency, double amount, const QString& item) {
    // The sign is dropped because flow tells the direction: -50 spent is written as "sink" with
    // 50.
    qCDebug(events) << flow << currency << std::abs(amount) << item;
}

// Absent when the makers have set nothing.
QString Configured(const QString& key) {
    // Read at the first question and kept until the program ends.
    static const auto values = JsonConverter::FromResFile<OrderedMap<QString, QString>>("Data/config/RemoteConfig");
    const auto value = values.find(key);
    return value == values.end() ? QString() : value->second;
}

}

void AnalyticsSender::SendEvent(const QString& eventName, const Parameters& parameters) {
    if (!eventName.isEmpty()) qCDebug(events) << eventName << JsonConverter::ToJson(parameters);
}

void AnalyticsSender::OnLevelStart(int day) {
    OnProgress("start", day);
    SendEvent("EVENT_GAME_START");
}

void AnalyticsSender::OnLevelComplete(bool isSuccess, int day, const Parameters& args) {
    SendEvent("EVENT_GAME_GAME_END", args);
    SendEvent(isSuccess ? "EVENT_GAME_WIN" : "EVENT_GAME_LOSS");
    const auto score = args.find("ARG_GAME_PLAYER_SCORE");
    // Without a score among the arguments, or with one that is no number, 0 is reported.
    OnProgress(isSuccess ? "complete" : "fail", day, score == args.end() ? 0 : score->second.toInt());
}

void AnalyticsSender::OnStadiumMoneyEarned(float money) { OnResource("source", "Money", money, "Money"); }
void AnalyticsSender::OnStadiumMoneySpent(float money) { OnResource("sink", "Money", money, "Money"); }
void AnalyticsSender::OnTrainingPointsEarned(int points, const QString& source) { OnResource("source", "Training", points, source); }
void AnalyticsSender::OnTrainingPointsSpent(int points, const QString& source) { OnResource("sink", "Training", points, source); }
void AnalyticsSender::OnCrash(const std::exception& error) { qCDebug(events) << "error" << error.what(); }

bool AnalyticsSender::GetRemoteConfigBool(const QString& key, bool defaultValue) {
    const QString value = Configured(key).toLower();
    // Case doesn't matter, and any other text counts as not set: "yes" gives the default.
    return value == "true" || (value != "false" && defaultValue);
}

int AnalyticsSender::GetRemoteConfigInt(const QString& key, int defaultValue) {
    bool isNumber = false;
    const int value = Configured(key).toInt(&isNumber);
    // The flag tells a configured 0 from a missing key; "1.5" is no int and gives the default.
    return isNumber ? value : defaultValue;
}

double AnalyticsSender::GetRemoteConfigDouble(const QString& key, double defaultValue) {
    bool isNumber = false;
    const double value = Configured(key).toDouble(&isNumber);
    return isNumber ? value : defaultValue;
}

void AnalyticsSender::OnTutorialStarted() { SendEvent("EVENT_TUTORIAL_START"); }
void AnalyticsSender::OnTutorialStepFinished(int step) { SendEvent("EVENT_TUTORIAL_STEP_" + QString::number(step)); }
void AnalyticsSender::OnTutorialCompleted() { SendEvent("EVENT_TUTORIAL_COMPLETED"); }
