#include "client/widget/slot/games/slot_quillomar2_gamble.h"

#include "client/widget/put.h"
#include "client/widget/slot/games/slot_quillomar2_bubble.h"
#include "client/widget/slot/parts.h"
#include "client/widget/slot/SlotCues.h"
#include "records/slots/games/slot_quillomar2.h"

#include <utility>

namespace quillomar2 = slots::quillomar2;

namespace {

// `smallest` is a scale; all others are times in seconds.
constexpr double pulseSeconds = 0.6, smallest = 0.9;
constexpr double pearlAfter = 0.2, pearlGrows = 0.4, shineAfter = 0.5, verdictAfter = 0.7, outcomeStays = 3,
                 resetAfter = 2;

}  // namespace

slot_quillomar2_gamble::slot_quillomar2_gamble(Host host) : GuessPanel(host, *host.spec.guess()) {
    for (const auto& [x, y] : quillomar2::clamsAt) {
        clams.push_back(&put(*this, quillomar2::clam, {x, y, quillomar2::clam.size.width, quillomar2::clam.size.height},
                             scope().clock()));
        clams.back()->loops(false);
        clams.back()->stop();
    }
    for (PictureButton* choice : choices) {
        choice->pivot(choice->width() / 2, choice->height() / 2);
        choice->at(choice->x() + choice->width() / 2, choice->y() + choice->height() / 2);
        choice->raise();
    }
    shine = &putArt(*this, quillomar2::shine, {});
    pearl = &putCentred(*this, quillomar2::pearl, {});
    showStake();
    offeredAgain();
}

void slot_quillomar2_gamble::pulse() {
    for (PictureButton* choice : choices)
        pulsing.clock().tween(*choice, pulseSeconds, {{Property::scaleX, smallest}, {Property::scaleY, smallest}},
                              {.repeat = -1, .back = true});
}

void slot_quillomar2_gamble::offeredAgain() {
    shine->visible(false);
    pearl->visible(false);
    for (Clip* clam : clams) clam->stop();
    pulsing.renew();
    pulse();
}

void slot_quillomar2_gamble::playPickSound() const { playEffect(quillomar2::chooseSound); }

void slot_quillomar2_gamble::picked(std::size_t choice) {
    side = choice;
    pulsing.renew();
    for (PictureButton* each : choices) each->scale(1);
    choices[choice]->tone({});
    showStake();
}

void slot_quillomar2_gamble::showOutcome(Done shown) {
    showHistory();
    clams[side]->play();
    playEffect(won() ? quillomar2::rightSound : quillomar2::wrongSound);
    Clock& motion = scope().clock();
    if (won()) {
        pearl->at(quillomar2::pearlsAt[side].x, quillomar2::pearlsAt[side].y);
        motion.after(pearlAfter, [this] {
            pearl->visible(true);
            pearl->scale(pearlAfter);
            scope().clock().tween(*pearl, pearlGrows, {{Property::scaleX, 1}, {Property::scaleY, 1}},
                                  {.done = [this] { floatPearl(); }});
        });
        motion.after(shineAfter, [this] {
            shine->at(quillomar2::shinesAt[side].x, quillomar2::shinesAt[side].y);
            shine->visible(true);
        });
    }
    motion.after(verdictAfter, [this] {
        verdict = &putVerdict(*this, quillomar2::pearlsAt[side]);
        verdict->y(quillomar2::verdictY);
    });
    host.whenWatched(scope(), outcomeStays, [this, shown = std::move(shown)] {
        if (!won()) return shown();
        std::exchange(verdict, nullptr)->dispose();
        make<slot_quillomar2_bubble>();
        scope().clock().after(resetAfter, shown);
    });
}

void slot_quillomar2_gamble::floatPearl() {
    showAmounts();
    pulsing.clock().tween(*pearl, pulseSeconds, {{Property::y, quillomar2::pearlsAt[side].y - quillomar2::pearlRises}},
                          {.repeat = -1, .back = true});
}
