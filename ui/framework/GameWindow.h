#pragma once

class QQmlApplicationEngine;
class ScreenManager;

// The game's window with all that screens need, for the program and for tests.
namespace GameWindow {
ScreenManager& Open(QQmlApplicationEngine& engine); // throws when it cannot be opened
void SayItIsOpen(QQmlApplicationEngine& engine);    // in place of a second one
}
