/*
 * Drags a volume knob on a real stage and checks, after each move of the finger, both where the
 * knob stands and which volume the sound manager reports.
 */
#include "client/widget/VolumeKnob.h"

#include "client/assets.h"
#include "client/testing/BlankPackForTest.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>

namespace {

// The bar begins at x 85 and is 350 long, so a volume of 0.5 puts the knob at 85 + 175 = 260.
constexpr double silentX = 85, travel = 350;

TEST(VolumeKnob, FollowsTheFingerAndTurnsTheVolumeByTenths) {
    folders::set({}, testing::TempDir() + "knob");
    Stage stage;
    BlankPackForTest pack;
    pack.add({{Asset::picture, "knob"}});
    pack.load(assets.assetsManager, stage);
    assets.soundManager.start(stage.scope());
    assets.soundManager.setSoundVolume(SoundKind::bg, 0.5);
    auto& knob = stage.root().make<VolumeKnob>(assets.assetsManager.texture("knob"), SoundKind::bg, silentX, travel);
    knob.y(100);
    stage.tick();
    EXPECT_EQ(knob.x(), 260);

    stage.press({260, 100});
    stage.tick();
    // At 103 the share is 18 / 350, or 0.051, which rounds to a tenth. At 102 it is 0.049, which
    // rounds to silence, though the knob still follows. Beyond the ends the knob stops at 85 and
    // 435.
    const struct {
        double finger, knob, volume;
    } moves[] = {{103, 103, 0.1}, {102, 102, 0}, {-50, 85, 0}, {900, 435, 1}};
    for (const auto& move : moves) {
        stage.move({move.finger, 400});
        stage.tick();
        EXPECT_EQ(knob.x(), move.knob);
        EXPECT_DOUBLE_EQ(assets.soundManager.volume(SoundKind::bg), move.volume) << move.finger;
    }
    stage.release();
    stage.tick();
    assets.purge();
}

}  // namespace
