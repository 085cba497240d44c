/*
 * Stages a duel around a guess. While a choice is open, a timer lights the choices in turn; a pick
 * hides them, and showOutcome() lets both fighters fight before finish() compares the session's
 * side with theirs. A win and a draw both end in settle(), which updates the history and the
 * amounts and then hands control back. Moves are chained through `next` of a FighterView, which
 * the handler of the fighter's clip calls when the clip completes.
 */
#include "client/widget/slot/games/slot_brennark_gamble.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"
#include "client/widget/slot/SlotCues.h"

#include <algorithm>

namespace brennark = slots::brennark;

namespace {

constexpr Period lightEach{400};
constexpr double bannerPops = 0.2, fightWordStays = 0.4, fightSeconds = 1, lungeSeconds = 0.25, verdictStays = 1,
                 amountStays = 2;

}  // namespace

slot_brennark_gamble::slot_brennark_gamble(Host host)
    : GuessPanel(host, *host.spec.guess()), lighting(scope(), lightEach, 0, [this] {
          // The light wraps round: with three choices, index 2 is followed by (2 + 1) % 3 = 0.
          choices[lit]->pressed(false);
          lit = (lit + 1) % choices.size();
          choices[lit]->pressed(true);
      }) {
    // This node is in front of the background and behind everything else.
    Node& arena = add(std::make_unique<Node>(), children()[1].get());
    arena.touchable(false);
    // The handlers made in addFighter() keep references to the elements of this vector. The room
    // is reserved for all fighters beforehand, because a reallocation would leave those references
    // dangling.
    fighters.reserve(std::size(brennark::fighters));
    for (const brennark::Fighter& fighter : brennark::fighters) addFighter(fighter, arena);
    versus = &putArt(*this, brennark::versus, brennark::versusAt);
    showStake();
    showChoices(true);
    playEffect(brennark::chooseSound);
}

void slot_brennark_gamble::addFighter(const brennark::Fighter& who, Node& arena) {
    Clip& clip = put(arena, ClipArt{who.clips[brennark::standsBy], Media::Game}, who.at, scope().clock());
    FighterView& shown = fighters.emplace_back(
        FighterView{who, clip, {&putArt(*this, who.plates[0], {}), &putArt(*this, who.plates[1], {})}});
    clip.complete.connect(scope(), [&shown] {
        // `next` is emptied before it is called, because the call may start another move through
        // act() and store a new `next`. Emptying it afterwards would lose that one.
        if (const Done next = std::exchange(shown.next, {})) next();
    });
    act(shown, brennark::standsBy, [this, &shown] { act(shown, brennark::isReady); });
}

// Restarts the fighter's one clip with the pictures, rate and looping of another deed.
void slot_brennark_gamble::act(FighterView& fighter, brennark::Deed deed, Done next) {
    const auto [rate, loops] = brennark::deeds[deed];
    fighter.clip.frames(assets.gameAssetsManager.frames(fighter.who.clips[deed]));
    fighter.clip.rate(rate);
    fighter.clip.loops(loops);
    fighter.clip.frame(0);
    fighter.clip.play();
    // This also drops what was to follow an interrupted move. If the fight starts while a fighter
    // still stands by, the change to `isReady` no longer happens.
    fighter.next = std::move(next);
}

void slot_brennark_gamble::placePlates(const FighterView& fighter, const Spot (&at)[2]) {
    for (int half = 0; half < 2; ++half) {
        fighter.plates[half]->at(at[half].x, at[half].y);
        fighter.plates[half]->visible(true);
        // Raising brings the plates in front of a banner that was added earlier, as finish() needs
        // for the winner.
        fighter.plates[half]->raise();
    }
}

void slot_brennark_gamble::showChoices(bool offered) {
    versus->visible(offered);
    for (PictureButton* choice : choices) choice->visible(offered);
    for (const FighterView& fighter : fighters) {
        placePlates(fighter, fighter.who.platesAt);
        // placePlates() has just made the plates visible, so hiding them has to come after it.
        for (Image* plate : fighter.plates) plate->visible(offered);
    }
    offered ? lighting.start() : lighting.stop();
}

void slot_brennark_gamble::picked(std::size_t) {
    showChoices(false);
    showStake();
}

void slot_brennark_gamble::offeredAgain() { showChoices(true); }

void slot_brennark_gamble::showBanner(const Art& word) {
    // At most one banner exists at a time. settle() sets the pointer back to null when it removes
    // the banner, so nothing is disposed of twice here.
    if (banner) banner->dispose();
    banner = &putCentred(*this, brennark::wordBanner, {brennark::bannerAt.x, brennark::bannerAt.y});
    putArt(*banner, word, {-word.width / 2.0, -word.height / 2.0});
    popIn(*banner, bannerPops);
}

void slot_brennark_gamble::showOutcome(Done shown) {
    playEffect(brennark::fightSound);
    for (FighterView& fighter : fighters) {
        act(fighter, brennark::fights);
        // Fighters who stand left of 200 lunge to the right and the others to the left, so they
        // meet.
        const double home = fighter.who.at.x, met = home < 200 ? brennark::lunge : -brennark::lunge;
        scope().clock().tween(fighter.clip, lungeSeconds, {{Property::x, home + met}}, {.repeat = 1, .back = true});
    }
    showBanner(brennark::fightWord);
    Clock& motion = scope().clock();
    // The word waits 0.4 seconds and fades for 0.2, so it is gone after 0.6, before finish()
    // replaces the banner at 1 second.
    motion.tween(*banner, bannerPops, {{Property::scaleX, 2}, {Property::scaleY, 2}, {Property::alpha, 0}},
                 {.delay = fightWordStays});
    motion.after(fightSeconds, [this, shown = std::move(shown)] { finish(host.session.latest().side, shown); });
}

// Shows the end of the duel. If `side` belongs to neither fighter, the duel is a draw.
void slot_brennark_gamble::finish(std::string_view side, Done shown) {
    // `side` is a view and is used up in this search; the callbacks below don't capture it, so it
    // needn't outlive the call.
    const auto winner = std::ranges::find(fighters, side, [](const FighterView& fighter) { return fighter.who.side; });
    if (winner == fighters.end()) {
        for (FighterView& fighter : fighters)
            act(fighter, brennark::draws, [this, &fighter] { act(fighter, brennark::isReady); });
        // A draw runs by the clock, not by the end of a clip: 1 second of fight, 1 before the word
        // and 1 in settle() make 3 seconds until the amounts change.
        scope().clock().after(verdictStays, [this, shown = std::move(shown)] {
            showBanner(brennark::drawWord);
            playEffect(brennark::drawSound);
            settle(shown);
        });
        return;
    }
    for (FighterView& fighter : fighters)
        if (&fighter != &*winner) act(fighter, brennark::loses);
    // The verdict waits for the end of the winning move. The reference to the champion stays valid
    // because the vector doesn't grow after the constructor.
    act(*winner, brennark::wins, [this, &champion = *winner, shown = std::move(shown)] {
        act(champion, brennark::laughs);
        showBanner(brennark::winWord);
        placePlates(champion, champion.who.wonAt);
        playEffect(won() ? champion.who.wonAsPicked : champion.who.wonUnpicked);
        settle(shown);
    });
}

// Both callers have put up a banner before this, which the last step relies on when it disposes of
// it without a test for null. The amounts change 1 second after the verdict, and `shown` is called
// when the wait for the viewer is over.
void slot_brennark_gamble::settle(Done shown) {
    scope().clock().after(verdictStays, [this, shown = std::move(shown)] {
        showHistory();
        showAmounts();
        host.whenWatched(scope(), amountStays, [this, shown] {
            std::exchange(banner, nullptr)->dispose();
            shown();
        });
    });
}
