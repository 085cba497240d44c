// Each feature begins with a title. The two bonus games stay on the screen while their amount is counted.
#include "records/slots/games/slot_ostrevik.h"

#include "client/assets.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/put.h"
#include "client/widget/slot/games/slot_ostrevik_bonusGames.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace ostrevik = slots::ostrevik;

// A bonus goes through these methods in turn: wonBonus finds its record, announce shows the title,
// playBonus builds the stage, and payBonus decides whether the base still has to count.
class slot_ostrevikScreen : public Slot {
public:
    using Slot::Slot;

private:
    void furnish() override {
        auto& garden = add(std::make_unique<Node>(), &playfield().frames);
        // The decoration takes no touches, so it can't catch taps meant for the game.
        garden.touchable(false);
        const auto place = [&](const ClipArt& clip, Spot at) {
            put(garden, clip, {at.x, at.y, clip.size.width, clip.size.height}, scope().clock());
        };
        place(ostrevik::lantern, {898, 160});
        place(ostrevik::butterfly, {0, 400});
        playfield().bar.button(slots::Role::betMax).tapped.connect(scope(), [this] {
            cues.cue(slots::Event::click);
            // Takes all lines and the last stake in the list; with five stakes that is index 4.
            chooseBet(spec.lines.count, stakes.values.size() - 1);
        });
        playfield().wins.winShown.connect(scope(), [](const slots::Win&) { playEffect(ostrevik::lineWin); });
        addMusic(ostrevik::music);
    }

    void click(slots::Role role) const override {
        role == slots::Role::spin ? playEffect("slot_ostrevik_spinbtn") : Slot::click(role);
    }

    // The server sends the prizes as bare amounts.
    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const auto picks = std::size_t(slots::countOf(field(entry, "bonusdata", "number_of_pick")));
        // The list is only cut, never padded with blank prizes: five prizes and three picks leave
        // three, while two prizes and three picks stay two.
        result.prizes.resize(std::min(result.prizes.size(), picks));
        for (slots::Prize& prize : result.prizes) prize.kind = slots::winsMoney;
        return true;
    }

    void showAwards(Done done) override {
        if (round.shown->award.kind == slots::Award::item) assets.soundManager.stopBgMusic(ostrevik::music);
        Slot::showAwards(std::move(done));
    }

    // ---- won lines
    void showFirstPass(Done done) override {
        WinShow& show = playfield().wins;
        // Connected before the base method runs, so that changes of the shown cells which it
        // causes are already heard.
        show.shownCellsChanged.connect(show.scope(),
                                       [this](const std::vector<slots::Cell>& cells) { enlargeSecondOf(cells); });
        Slot::showFirstPass(std::move(done));
    }

    void enlargeSecondOf(const std::vector<slots::Cell>& line) {
        WinFrames& won = playfield().frames;
        // Visits all marked cells, not just those of the line, so that a frame enlarged for the
        // line before goes back to scale 1.
        for (const slots::Cell cell : won.markedCells()) {
            Node* frame = won.frameOf(cell);
            if (!frame) continue;
            // A second cell exists only from two cells on; with a shorter list all frames get
            // their normal size.
            const bool large = line.size() > 1 && cell == line[1];
            frame->scale(large ? 1.2 : 1);
            if (large) frame->raise();
        }
    }

    // ---- features
    void announce(const ostrevik::Title& title, Done done) {
        auto& overlay = make<Node>();
        Quad& veil = putVeil(overlay);
        veil.y(playArea.y);
        veil.alpha(title.dark);
        const auto [width, height] = title.clip.size;
        // Centres the clip: with a width of 300 and a middle at 480, the left edge lies at 330.
        const Area place{title.middle.x - width / 2, title.middle.y - height / 2, width, height};
        put(overlay, title.clip, place, overlay.scope().clock()).loops(false);
        // The wait lasts the title's own seconds, whether or not the clip has ended by then. The
        // overlay goes before done runs, so the next step doesn't start with the title still
        // there.
        after(title.seconds, [&overlay, done = std::move(done)] {
            overlay.dispose();
            done();
        });
    }

    void showIntro(Done done) override {
        cues.cue(slots::Event::intro);
        announce(ostrevik::freeTitle, std::move(done));
    }

    // Returns the address of the record itself, because playBonus compares it to choose the stage.
    // Null means that the bonus is neither of the two.
    const ostrevik::Bonus* wonBonus() const {
        for (const ostrevik::Bonus* game : {&ostrevik::pickBox, &ostrevik::sendGift})
            if (game->name == round.shown->bonus) return game;
        return nullptr;
    }

    void playBonus(Done done) override {
        const ostrevik::Bonus* game = wonBonus();
        if (!game) return done();
        addMusic(game->music);
        announce(game->title, [this, game, done = std::move(done)] {
            assets.soundManager.stopAllSfx();
            if (game == &ostrevik::pickBox)
                make<slot_ostrevik_pickboxGame>(playfield(), done);
            else
                make<slot_ostrevik_sendgiftGame>(playfield(), done);
        });
    }

    // A bonus stage whose win stays out of the free total needs no count here, so the round goes
    // on at once.
    void payBonus(Done done) override { wonBonus() && !round.winsGoToTotal ? done() : Slot::payBonus(std::move(done)); }
};

extern const SlotMaker slot_ostrevik = slotOf<slot_ostrevikScreen>;
