#pragma once
#include <QCoro/QCoroTask>

// A list of names gives faces and crests as addresses on the web. They are shown once they have been fetched.
namespace ImportedPictures {

// One after the other, in the background. What can't be had now is tried again when the game is opened next.
QCoro::Task<> Fetch();

}
