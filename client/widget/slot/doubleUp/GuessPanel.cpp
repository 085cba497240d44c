/*
 * Lets the player guess about a hidden card, and repeats this until a wrong guess, the limit of
 * wins or the player's wish to collect ends it. A tap runs `guess`; once the server agrees, the
 * win is counted, `showOutcome` presents the card and verdict, and `goOn` offers the next step or
 * ends. Derived classes can replace `showOutcome`, but must call its callback, or the buttons stay
 * locked.
 */
#include "client/widget/slot/doubleUp/GuessPanel.h"

#include "client/widget/cards/turnOver.h"
#include "client/widget/put.h"

#include <ranges>

namespace {

constexpr double cardTurnSeconds = 0.2, verdictSeconds = 2, twitchSeconds = 0.2;
constexpr int glowTicks = 5;  // how long the light stays on each choice
constexpr Period twitchEvery{100};

// A size of 100 by 140 gives an area from (-50, -70), so the node's origin is the card's middle,
// around which it turns.
Area aroundOrigin(Extent size) { return {-size.width / 2, -size.height / 2, size.width, size.height}; }

}  // namespace

GuessPanel::GuessPanel(Host host, const slots::GuessPanelSpec& spec)
    : DoubleUpPanel(std::move(host), spec),
      spec(spec),
      glowing(scope(), everyTick, 0, [this] { glow(); }),
      trembling(scope(), twitchEvery, 0, [this] { tremble(); }) {
    for (std::size_t number = 0; number < spec.choices.size(); ++number) {
        choices.push_back(&put(*this, spec.choices[number].button));
        choices.back()->tapped.connect(scope(), [this, number] { guess(number); });
    }
    // The take button isn't offered yet, so the player has to guess at least once.
    offer(choices);
    history = &make<Node>();
    showHistory();
    putHiddenCard();
    // `glow` divides by `glowSteps`, so the timer must not run when that is 0.
    if (spec.glowSteps > 0) glowing.start();
    if (spec.tremble > 0) trembling.start();
}

void GuessPanel::guess(std::size_t number) {
    playPickSound();
    const auto answered = lockUntilAnswered(*choices[number], [this] {
        // `won` adds 1 or 0. This happens before `showOutcome`, so overriding methods see the
        // latest guess already counted.
        wins += won();
        showOutcome([this] { goOn(); });
    });
    picked(number);
    host.session.playbonus(spec.choices[number].response, [this, answered](DoubleUp::Answer answer) {
        // The buttons are restored first, so `offeredAgain` finds them in their new state.
        answered(answer);
        if (answer != DoubleUp::Answer::agreed) offeredAgain();
        if (answer == DoubleUp::Answer::refused && wins > 0) showAmounts();  // the player can take them instead
    });
}

void GuessPanel::goOn() {
    if (!won()) return host.ended(0);
    // With `mostWins` = 2, the first right guess offers the choices and the take button. The
    // second offers the take button alone and collects at once; it was offered beforehand so that
    // it works again if the server refuses.
    const bool last = wins == spec.mostWins;
    std::vector<PictureButton*> open = last ? std::vector<PictureButton*>{} : choices;
    open.push_back(&takeButton());
    offer(std::move(open));
    offeredAgain();
    if (last) collect();
}

void GuessPanel::reveal(Done shown) {
    showAmounts();
    showHistory();
    Node& verdict = putVerdict(*this, spec.card);
    host.whenWatched(scope(), verdictSeconds, [&verdict, shown = std::move(shown)] {
        verdict.dispose();
        shown();
    });
}

// ---- the card

void GuessPanel::putHiddenCard() {
    // Without a picture `hiddenPicture` stays null, yet `showOutcome` and `tremble` of this class
    // use it.
    if (!spec.back && !spec.backClip) return;
    hiddenPicture = &make<Node>();
    hiddenPicture->at(spec.card.x, spec.card.y);
    if (spec.backClip)
        put(*hiddenPicture, spec.backClip, aroundOrigin(spec.backClip.size), scope().clock());
    else
        put(*hiddenPicture, spec.back, aroundOrigin(spec.back.size));
}

void GuessPanel::showOutcome(Done shown) {
    // Where the record lets the amounts change with the card, they wait for `reveal`, as they
    // would give the result away.
    if (!spec.amountsChangeWithCard) showAmounts();
    host.cue(slots::Event::cardTurns);
    auto& face = make<Node>();
    face.at(spec.card.x, spec.card.y);
    putCard(face, host.session.latest().card, spec.faces, aroundOrigin(spec.faces.size));
    turn(*hiddenPicture, face, [this, &face, shown = std::move(shown)] {
        reveal([this, &face, shown] {
            // After a loss the face stays open, since no further guess follows.
            if (won()) turnBack(face);
            shown();
        });
    });
}

void GuessPanel::turn(Node& away, Node& up, Fn done) {
    Clock& motion = scope().clock();
    motion.purgeTweens(away);  // the card may still be turning back from the last guess
    turnOver(away, up, cardTurnSeconds, motion, std::move(done));
}

void GuessPanel::turnBack(Node& face) {
    turn(face, *hiddenPicture, {});
    // The face is still needed for the turn, so it is removed after 0.4 seconds. The next guess
    // may begin meanwhile, which is why `turn` purges old tweens.
    scope().clock().after(2 * cardTurnSeconds, [&face] { face.dispose(); });
}

void GuessPanel::tremble() {
    twitch.renew();
    // With the card at 640 and `tremble` = 4, it jumps to 636 and slides back to 640. Both values
    // are absolute, so repeated twitches don't shift the card.
    hiddenPicture->x(spec.card.x - spec.tremble);
    twitch.clock().tween(*hiddenPicture, twitchSeconds, {{Property::x, spec.card.x}});
}

// ---- around the card

void GuessPanel::showHistory() {
    history->clear();
    Area place = spec.history.first;
    for (const std::string& result : host.session.latest().past | std::views::take(spec.history.length)) {
        // A result for which the record names a picture is shown with that; others are taken as
        // cards.
        const std::string_view side = spec.pastOf(result);
        side.empty() ? putCard(*history, result, spec.history.pictures, place)
                     : put(*history, {side, Media::Game}, place);
        place.x += spec.history.pitch;
    }
    if (const Picture& border = spec.history.border) {
        const auto& [x, y, width, height] = spec.history.first;
        const auto [wide, high] = border.size;
        put(*history, border, {x + (width - wide) / 2, y + (height - high) / 2, wide, high});
    }
}

void GuessPanel::glow() {
    // With two steps, counts 0 to 4 light choice 0, counts 5 to 9 choice 1, and count 10 starts
    // over. Steps beyond the last choice are pauses without light.
    const auto at = std::size_t(glowing.count() / glowTicks % spec.glowSteps);
    for (std::size_t i = 0; i < choices.size(); ++i) {
        const bool isGrey = choices[i]->tone() != Tone{};
        choices[i]->halo({0xffffff, i == at && !isGrey ? 4. : 0});
    }
}
