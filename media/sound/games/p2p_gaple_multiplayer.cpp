#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"
#include "records/Dominoes.h"

namespace sound::p2p_gaple_multiplayer {

void add(Packs& packs) {
    const World& in = world("teahouse");
    const auto clack = [] { return chipPlaced(1); };
    addHost(packs, "p2p_gaple_multiplayer", in,
            {{"play", clack},
             {std::string(tileFlipSound), clack},
             {"deal_card", chipsMoved},
             {"gaple_pass_1", [&in] { return phrase(in, woodBlock, {0, 0}, .13); }},
             {"win_snd", applause}});
}

}  // namespace sound::p2p_gaple_multiplayer
