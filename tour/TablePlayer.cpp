/*
 * Plays a casino table through taps like a player's and reads back what the table shows. enter()
 * comes first, then startPlaying(), since the rules lie over the bets; only then can chips be laid
 * and buttons pressed.
 */
#include "tour/TablePlayer.h"

#include "client/global.h"
#include "client/widget/casino/RulesGuide.h"
#include "client/widget/game_header.h"

bool TablePlayer::enter() {
    if (world.tapPicture("gameType_casino")) world.run(0.5);  // or its list still lies open
    world.tapPicture(table);
    const bool open = world.runUntil([&] { return world.find<tables::RulesGuide>() != nullptr; }, 60);
    world.run(0.5);
    return open;
}

bool TablePlayer::startPlaying() { return world.tapPicture("btn_return") && betting(); }

bool TablePlayer::press(std::string_view key) { return world.tap(langTranslate(key)); }

void TablePlayer::place(std::string_view area, int chips) {
    // One touch lays one chip, so 3 chips take three short taps; zero or less taps nothing.
    for (; chips > 0; --chips) touch(area, 0.05);
}

void TablePlayer::hold(std::string_view area) { touch(area, 0.5); }

void TablePlayer::touch(std::string_view area, double seconds) {
    const Rect box = areas()->find(area)->bounds();
    world.stage.press({box.x + box.width / 2, box.y + box.height / 2});
    world.run(seconds);
    world.stage.release();
    world.run(0.2);
}

// False too while no table is open, since there are no areas then.
bool TablePlayer::betting() const { return areas() && areas()->touchable(); }
Money TablePlayer::shown() const { return world.find<game_header>()->getCredit(); }
Money TablePlayer::balance() const { return world.server.ledger().balance("player mira"); }
