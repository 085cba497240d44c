/*
 * Checks the peel geometry by plain numbers, and the squeezing of a card and the cutting of a shoe
 * on a stage whose clock the tests advance themselves. CardInHand loads a pack of blank pictures
 * and puts one card on the stage; the tests then press, move and release a finger and run the
 * clock. The expected times follow the constants in Squeeze and the delays in ShoeCut, so a change
 * there needs one here.
 */
#include "client/widget/cards/Card.h"

#include "client/assets.h"
#include "client/testing/BlankPackForTest.h"
#include "client/widget/cards/ShoeCut.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"
#include "records/Cards.h"

#include <gtest/gtest.h>

namespace {

TEST(Peel, ShowsAsMuchOfTheFaceAsTheFingerHasLifted) {
    constexpr Size card{150, 210};
    const Peel upright = peel(Orientation::none, 60, card);
    // The fold lies at half the pull: 60 leaves 30 of the face showing, so its crop is 210 - 30 =
    // 180, and the face sits at 210 - 60 = 150.
    EXPECT_EQ(upright.back.bottom, 60);
    EXPECT_EQ(upright.face.bottom, 180);
    EXPECT_EQ(upright.faceAt, (Point{0, 150}));
    EXPECT_EQ(upright.cover, (Rect{2, 4, 19, 26}));
    EXPECT_EQ(peel(Orientation::none, 140, card).cover, (Rect{2, 5, 19, 51}));

    const Peel sideways = peel(Orientation::horizontal, 20, card);
    EXPECT_EQ(sideways.back.right, 20);
    EXPECT_EQ(sideways.face.right, 140);
    EXPECT_EQ(sideways.faceAt, (Point{130, 0}));
    EXPECT_EQ(sideways.cover, (Rect{2, 5, 8, 51}));

    const Peel corner = peel(Orientation::diagonal, 116, card);
    EXPECT_EQ(corner.face.left, 92);
    EXPECT_EQ(corner.face.bottom, 152);
    EXPECT_EQ(corner.faceAt, (Point{122, 122}));
    EXPECT_DOUBLE_EQ(corner.cutOff, 40);

    // A pull downwards counts as none: the face is cropped by its full height of 210, so nothing
    // of it shows.
    const Peel downwards = peel(Orientation::none, -50, card);
    EXPECT_EQ(downwards.back.bottom, 0);
    EXPECT_EQ(downwards.face.bottom, 210);
    EXPECT_TRUE(downwards.cover.empty());
}

struct CardInHand {
    Stage stage;
    BlankPackForTest pack;
    Card* card = nullptr;
    int opened = 0;

    CardInHand() {
        folders::set({}, testing::TempDir() + "cards");
        AssetList list;
        for (const Art& art : {blackCard, cutHint, burntSign, peelHint}) list.add(art);
        list.add(backcover);
        list.add({"9S", backcover.width, backcover.height});
        list.add(Asset::sound, "flip");
        pack.add(list.list);
        pack.load(assets.gameAssetsManager, stage);
        assets.soundManager.start(stage.scope());
        card = &stage.root().make<Card>("flip");
        card->at(480, 320);
        card->scale(1.8);
        card->createCard("9S");
    }
    // This body runs before the members are destroyed, so the assets are purged while the stage
    // and its card still exist.
    ~CardInHand() { assets.purge(); }

    // The default of 0.6 s outlasts the turn of 0.5 s that a tap starts, so the next drag finds
    // the card at rest.
    void drag(double up, double seconds = 0.6) {
        stage.press({480, 400});
        stage.tick();
        stage.move({480, 400 - up});
        stage.tick();
        stage.release();
        stage.runFor(seconds);
    }
    double degrees() const { return card->children()[0]->children()[0]->rotation().degrees(); }
};

// Upright, the pull must exceed 0.75 × 210 = 157.5. Sideways, three quarters of the width are
// 112.5, which 113 exceeds. The zeros before a pull are taps that turn the card first.
TEST(Card, OpensWhenItIsLetGoFarEnoughUp) {
    const struct {
        const char* name;
        std::vector<double> drags;  // how far each touch moves; 0: a tap
        double degrees;
        int opened;
    } cases[] = {
        {"three quarters of its height aren't enough", {157.5}, 0, 0},
        {"a little more is", {158}, 0, 1},
        {"downwards nothing opens", {-200}, 0, 0},
        {"a finger that slips a little still taps", {16}, 45, 0},
        {"a drag that fails doesn't make the next tap one", {100, 0}, 45, 0},
        {"the corner takes one and a half heights", {0, 315}, 45, 0},
        {"and then opens", {0, 316}, 45, 1},
        {"sideways its width counts", {0, 0, 113}, 90, 1},
        {"the third tap sets it upright", {0, 0, 0, 113}, 0, 0},
        {"an open card is left alone", {200, 200, 0}, 0, 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        CardInHand hand;
        hand.card->handOver([&] { ++hand.opened; });
        for (const double up : c.drags) hand.drag(up);
        EXPECT_NEAR(hand.degrees(), c.degrees, 0.01);
        EXPECT_EQ(hand.opened, c.opened);
    }
}

TEST(Card, ShowsHowItOpensWhileNobodyPullsIt) {
    CardInHand hand;
    hand.card->handOver([&] { ++hand.opened; });
    const Node& face = *hand.card->children()[0]->children()[0]->children()[0];
    const auto lifts = [&](double seconds) {
        for (; seconds > 0 && !face.visible(); seconds -= 0.1) hand.stage.runFor(0.1);
        return face.visible();
    };
    EXPECT_FALSE(lifts(1.9));
    EXPECT_TRUE(lifts(0.3));
    // The demonstration takes 0.9 + 0.25 + 0.3 = 1.45 s, so after 1.6 s the card lies flat again.
    hand.stage.runFor(1.6);
    EXPECT_FALSE(face.visible());
    EXPECT_TRUE(lifts(4)) << "again and again";
    // Six taps make two full rounds of three turns, so the card is upright again for the drag at
    // the end.
    for (int taps = 0; taps < 6; ++taps) {
        hand.drag(0, 0);
        EXPECT_FALSE(face.visible()) << "a finger has just been on the card";
        EXPECT_TRUE(lifts(0.3)) << "also for a player who only taps";
        hand.stage.runFor(0.5);
    }

    hand.stage.runFor(0.5);
    hand.stage.press({570, 530});  // below the card, where the hand is that shows it
    hand.stage.tick();
    EXPECT_FALSE(lifts(10)) << "the player has taken over";
    hand.stage.move({570, 330});
    hand.stage.tick();
    hand.stage.release();
    hand.stage.tick();
    EXPECT_EQ(hand.opened, 1);
}

TEST(Card, IgnoresTouchesThatDontSqueeze) {
    CardInHand hand;
    hand.drag(0);
    EXPECT_EQ(hand.degrees(), 0) << "the card wasn't handed over yet";

    hand.card->handOver([&] { ++hand.opened; });
    hand.stage.runFor(0.4);
    hand.stage.press({480, 400});
    hand.stage.move({480, 100});
    hand.stage.tick();
    hand.stage.cancelTouches();
    hand.stage.tick();
    EXPECT_EQ(hand.opened, 0) << "a call came in";

    // The second tap comes 0.2 s into a turn of 0.5 s and is ignored, so the card stops at 45
    // degrees and not at 90.
    hand.drag(0, 0.2);
    hand.drag(0);
    EXPECT_NEAR(hand.degrees(), 45, 0.01) << "a tap while it turns";
}

TEST(ShoeCut, EndsTheSameWhereverItIsCut) {
    for (const double x : {862., 480., 70.}) {
        SCOPED_TRACE(x);
        CardInHand hand;
        Stage& stage = hand.stage;
        bool done = false;
        auto& cut = stage.root().make<ShoeCut>(std::vector<std::string>(8, "9S"), "flip", [&] { done = true; });
        const auto places = [&] {
            std::vector<Point> all;
            for (const auto& item : cut.children()) all.push_back({item->x(), item->y()});
            return all;
        };
        stage.runFor(30);
        stage.press({x, 320});
        stage.release();
        stage.tick();

        // By now the cut card has landed, at 1.9 + 0.8 = 2.7 s, and turnUp at 3 s hasn't begun.
        stage.runFor(2.9);
        std::vector<Point> row;
        for (int i = 0; i < 250; ++i) row.push_back({843. - 3 * i, 320});
        row.insert(row.begin() + 20, {783, 310});
        EXPECT_EQ(places(), row) << "the cut card stands twenty cards from the end";

        // This is 10 s after the cut: the burnt cards have been in place since 8.3 s and leave at
        // 10.8 s.
        stage.runFor(7.1);
        const std::vector<Point> burnt{{347.5, 220},  {480, 220},    {612.5, 220}, {281.25, 420},
                                       {413.75, 420}, {546.25, 420}, {678.75, 420}};
        EXPECT_EQ(places(), burnt);
        stage.runFor(2);
        EXPECT_FALSE(done);
        stage.runFor(0.15);
        EXPECT_TRUE(done);
    }
}

}  // namespace
