#include "media/sound/instruments/Instruments.h"
#include "media/sound/instruments/Travellers.h"
#include "media/sound/packs/HostSounds.h"
#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Table.h"
#include "records/Dominoes.h"

namespace sound::p2p_gaple_multiplayer {

void add(Packs& packs) {
    static const World in{"veranda", 69, {0, 2, 5, 7, 9}, vibraphone, kalimba, marimba, frameDrum, 50, .16, "x...x.x.", grove, "Asus | Bm7 | D | Asus"};
    const auto clack = [] { return chipPlaced(1); };
    addHost(packs, "p2p_gaple_multiplayer", in,
            {{"play", clack},
             {std::string(tileFlipSound), clack},
             {"deal_card", chipsMoved},
             {"gaple_pass_1", [] { return phrase(in, woodBlock, {0, 0}, .13); }},
             {"win_snd", applause}});
}

}  // namespace sound::p2p_gaple_multiplayer
