/*
 * Hands the named sounds of a table to addMultiplayer, with a world that differs from alps in its
 * tunes.
 */
#include "media/sound/packs/MultiplayerSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_groupbull_multiplayer {

void add(Packs& packs) {
    // A copy, so that the new tunes leave alps itself as it is. They must be set before the list
    // is built, because the lambdas with [in] take copies of their own, which they still need when
    // add has returned.
    World in = world("alps");
    in.tunes = {"G5:1 E5:.5 G5 C6:1.5 G5:.5 | A5:1 F5:.5 A5 C6:2 | D5:1 F5 A5:1.5 F5:.5 | G5:1 D5 B4:2",
                "C6:.5 G5 E5:1 G5 E5 | C6:.5 A5 F5:1 A5:2 | A5:.5 F5 D5:1 F5 D5 | F5:.5 D5 B4:1 G4:2"};
    addMultiplayer(packs, "casino_groupbull_multiplayer", in,
                   {{"groupbull_start", [in] { return phrase(in, in.lead, {0, 2, 3, 5}, .12); }},
                    {"groupbull_banker_switch", applause},
                    {"groupbull_wait_player_apply", [in] { return phrase(in, in.runs, {0, 3}, .2, -22); }},
                    {"groupbull_button", click},
                    {"groupbull_place_bet", placeYourBets},
                    {"groupbull_no_more_bet", noMoreBets}});
}

}  // namespace sound::casino_groupbull_multiplayer
