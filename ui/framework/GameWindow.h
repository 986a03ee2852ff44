#pragma once
#include <QString>

class QQmlApplicationEngine;
class ScreenManager;

// The game's window with all that screens need, for the program and for tests.
namespace GameWindow {
ScreenManager& Open(QQmlApplicationEngine& engine); // throws when it cannot be opened
void SayWhyNot(QQmlApplicationEngine& engine, const QString& unreadable);   // in its place; nothing unreadable: it is open already
}
