#include "media/sound/packs/MultiplayerSounds.h"

#include "media/sound/recipes/Boards.h"
#include "media/sound/recipes/Cards.h"
#include "media/sound/recipes/Slots.h"
#include "media/sound/recipes/Table.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace sound {

void addMultiplayer(Packs& packs, const char* game, const World& in, SoundList own) {
    namespace sfx = multiplayer::sfx;
    const auto add = [&](std::string_view name, std::function<Clip()> make) { own.emplace_back(name, std::move(make)); };
    add(multiplayer::find(game)->music, [in] { return boardTune(in, 0); });
    add(sfx::click, click);
    add(sfx::deal, cardSlides);
    add(sfx::play, cardFlips);
    add(sfx::chips, stackPushed);
    add(sfx::turn, [in] { return phrase(in, in.lead, {3, 5}, .09, -24); });
    add(sfx::hurry, [] { return secondCalled(3); });
    add(sfx::won, [in] { return youWin(in); });
    add(sfx::lost, [in] { return doubleLost(in); });
    packs[game] = std::move(own);
}

}  // namespace sound
