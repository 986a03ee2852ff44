#pragma once
#include <QColor>
#include <QImage>

// The game's pictures, drawn by the program itself. Each is a function of its name and the club's colour:
//
//     gfx/teams/ic_team_<logo>                         crests
//     gfx/helmets/ic_team_<logo>                       the same emblem on an American football helmet
//     gfx/portraits/man/avatar_man_0 to 53             faces to choose from; women's are female/avatar_female_0 to 26
//     gfx/portraits/kit/<digits>                       any other face, see Face.h
//     gfx/portraits/singlet/<any of these>             the same in a shirt without sleeves
//     gfx/portraits/pads/<any of these>                or over shoulder pads
//     gfx/portraits/cap/<any of these>                 or with a cap, and buttons down the shirt
//     gfx/cities/city_<name>                           "city_new_york"; gfx/cities/epic_game_background is any place
//     gfx/countries/country_<name>
//     gfx/skylines/city_<name> or country_<name>       only its buildings, as wide as asked for
//     gfx/streets/city_<name>                          a basketball court between its houses, in the evening
//     gfx/stadiums/stadium_1 to 5                      from a village ground to an arena
//     gfx/gridirons/stadium_1 to 5                     the same with yard lines and posts
//     gfx/ballparks/stadium_1 to 5                     around a baseball diamond
//     gfx/rinks/stadium_1 to 5                         with ice, under a roof
//     gfx/courts/stadium_1 to 5                        or with a basketball court
//     gfx/diamonds/diamond                             a baseball field from above
//     gfx/glyphs/bat or glove                          what the icon font lacks, in the colour asked for
//     gfx/items/boots-<base>-<primary>-<accent>-<sole> in colours such as d3f83a
namespace Art {

// Scenes fill the size, crests and faces lie in its middle. A side of 0 follows from the other. Of small faces (below 48
// pixels on an ordinary display) only the head is shown.
QImage Draw(const QString& path, const QColor& club, const QSize& size);

// Has a picture of its own. All others get one that is made up from their name.
bool Knows(const QString& path);

QStringList Logos();

}
