#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"

namespace sound::casino_groupbull_multiplayer {

void add(Packs& packs) {
    const World& in = world("alps");
    addHost(packs, "casino_groupbull_multiplayer", in,
            {{"groupbull_start", [&in] { return phrase(in, in.lead, {0, 2, 3, 5}, .12); }},
             {"groupbull_banker_switch", applause},
             {"groupbull_wait_player_apply", [&in] { return phrase(in, in.runs, {0, 3}, .2, -22); }},
             {"groupbull_button", click},
             {"groupbull_place_bet", placeYourBets},
             {"groupbull_no_more_bet", noMoreBets}});
}

}  // namespace sound::casino_groupbull_multiplayer
