#include "client/widget/multiplayer/Racks.h"

#include "client/assets.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

// With two thumbs, a player touches the second card before he has lifted the first thumb. If that touch were lost, his
// next tap would let two other cards change places.
TEST(Racks, LetsCardsChangePlacesThatAreTappedWithTwoThumbs) {
    folders::set({}, testing::TempDir() + "racks");
    Stage stage;
    assets.soundManager.start(stage.scope());
    auto& racks = stage.root().make<Racks>();
    racks.show({"2S", "3S", "4S", "5S", "6S", "7S", "8S", "9S", "10S", "JS", "QS", "KS", "AS"});
    for (const int thumb : {1, 2}) {
        stage.press(racks.spotOf(thumb == 1 ? "2S" : "AS"), thumb);
        stage.tick();
    }
    for (const int thumb : {1, 2}) {
        stage.release(thumb);
        stage.tick();
    }
    EXPECT_EQ(racks.cards().front(), "AS");
    EXPECT_EQ(racks.cards().back(), "2S");
}

}  // namespace
}  // namespace multiplayer
