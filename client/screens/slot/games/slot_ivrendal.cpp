// Balls of wool win respins, in which a giant covers one reel or three. If the draw also wins free games, these come
// after the respins, and may win more respins.
#include "records/slots/games/slot_ivrendal.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/TotalWin.h"

#include <algorithm>

class slot_ivrendalScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double respinSeconds = 1, introSeconds = 3;

    struct Respins {
        std::string set;  // the name of the first respin's strips, which says how far the giant grows
        std::vector<slots::DrawResult> results;
    };

    // ---- reading

    std::string reelSet(const Json& entry, bool free) override { return slots::namedSet(entry, spec, free); }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        Respins respins;
        if (slots::countOf(field(entry, "respin")) > 0)
            for (const Json& listed : field(entry, "respindata")) {
                auto respin = slots::decodeEntry(listed, spec, setup(), reelSet(listed, true));
                if (!respin) return false;
                if (respins.results.empty()) respins.set = reelSet(listed, true);
                respins.results.push_back(std::move(*respin));
            }
        result.bonus = respins.results.empty() ? "" : "respin";
        result.bonusAmount = respins.results.empty() ? 0 : numberOf(field(entry, "respintotalamount"));
        result.own = std::move(respins);
        return true;
    }

    // ---- respins

    // No cell beneath the giant has a frame.
    void furnish() override {
        playfield().wins.shownCellsChanged.connect(scope(), [this](const std::vector<slots::Cell>&) {
            WinFrames& frames = playfield().frames;
            for (const slots::Cell cell : frames.markedCells())
                if (Node* frame = frames.covers(cell.column) ? frames.frameOf(cell) : nullptr) frame->visible(false);
        });
    }

    void reelsStart() override {
        playfield().lines.clear(true);  // the lines' boxes are hidden while the reels turn
        if (!respinning) playfield().frames.uncover();
    }

    // The boxes of the lines are hidden until a line wins.
    void showStake() override {
        Slot::showStake();
        playfield().lines.hideBoxes();
    }

    bool covered(int) const override { return false; }  // symbols beneath the giant count for the sounds, too

    // The frames of a line are hidden until the line has its turn.
    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            WinFrames& frames = playfield().frames;
            playfield().lines.clear(true);
            for (const slots::Cell cell : frames.markedCells())
                if (Node* frame = frames.frameOf(cell)) frame->visible(false);
            done();
        });
    }

    void playBonus(Done done) override {
        const slots::DrawResult& winner = *round.shown;
        if (inFree() && round.played == round.awarded) {  // the respins of the last free game aren't shown, only paid
            round.total += winner.bonusAmount;
            return done();
        }
        const auto& [set, results] = winner.own.as<Respins>();
        const auto starts = [this, count = int(results.size())](int number) {
            announceMore(number < count);
            return true;
        };
        grow(set);
        respinning = true;
        play(results, respinSeconds, starts, [this, &winner, done = std::move(done)] {
            respinning = false;
            inFree() ? done() : payRespins(winner.bonusAmount, done);
        });
    }

    void grow(std::string_view set) {
        const auto growth = std::ranges::find(slots::ivrendal::growths, set, &slots::ivrendal::Growth::set);
        if (growth == std::end(slots::ivrendal::growths)) return;
        Node* over = nullptr;
        for (int column = growth->first; column <= growth->last; ++column)
            over = &playfield().frames.cover(column, true);
        const auto [width, height] = growth->clip.size;
        const auto [middle, top] = slots::ivrendal::growsAt;
        put(*over, growth->clip, {middle - width / 2, top, width, height}, over->scope().clock()).loops(false);
    }

    void announceMore(bool follow) {
        if (moreSign) std::exchange(moreSign, nullptr)->dispose();
        const Art& art = slots::ivrendal::moreRespins;
        if (follow) moreSign = &putArt(*this, art, {480 - art.width / 2., 160 - art.height / 2.});
    }

    void payRespins(Money won, Done done) {
        playEffect(slots::ivrendal::respinTotalSound);
        auto& panel =
            make<TotalWin>(slots::ivrendal::respinTotal, TotalWin::Amounts{round.total, round.draw.amount, won});
        panel.y(playArea.y);
        const auto close = [this, &panel, done = std::move(done)] {
            panel.dispose();
            playfield().wins.sweep(true);
            playfield().bar.win(0);
            done();
        };
        const auto counted = [this, close] {
            round.total = round.draw.amount = 0;  // the total of the free games begins at 0
            round.winsGoToTotal = round.awarded > 0;
            after(spec.total.stays, close);
        };
        panel.goesOn.connect(round.scope, [this, &panel, counted] {
            const auto show = [&panel](Money remaining) { panel.minusTotalWinAmt(remaining); };
            playfield().moneyCounter.pay(round.total, spec.counts.total.step(round.total), show, counted);
        });
    }

    void payBonus(Done done) override { done(); }

    // ---- free games

    void land(const slots::DrawResult& result, Done done) override {
        if (respinning) playEffect(slots::ivrendal::respinSound);
        if (inFree() && !respinning) playEffect(slots::ivrendal::freeGameSound);
        Slot::land(result, std::move(done));
    }

    void showIntro(Done done) override {
        playfield().wins.halt();
        cues.cue(slots::Event::intro);
        freeGames->showScenery(true);
        auto& picture = putArt(*this, slots::ivrendal::freeIntro, {playArea.x, playArea.y});
        after(introSeconds, [&picture, done = std::move(done)] {
            picture.dispose();
            done();
        });
    }

    void fillTotal(Done done) override { freeGames->fillTotalBy(slots::ivrendal::intoPanel, std::move(done)); }

    bool respinning = false;
    Node* moreSign = nullptr;  // the sign that another respin follows
};

extern const SlotMaker slot_ivrendal = slotOf<slot_ivrendalScreen>;
