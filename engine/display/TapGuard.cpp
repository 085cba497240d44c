#include "engine/display/TapGuard.h"

#include "engine/display/fingertip.h"
#include "engine/display/Node.h"
#include "engine/display/Touches.h"
#include "engine/motion/Ticker.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

constexpr double look = 0.75;  // within so many seconds, every player has looked at the screen

// Whether the control is hidden or switched off, or anything that it stands in.
bool isOff(const Node* control) {
    while (control && control->visible() && control->touchable()) control = control->parent();
    return control != nullptr;
}

bool near(Point one, Point other, double reach = fingertip) {
    return std::hypot(one.x - other.x, one.y - other.y) < reach;
}

}  // namespace

bool TapGuard::isHarmless(const Node* node, const Node* within) {
    while (node != within && !node->harmless()) node = node->parent();
    return node != within;
}

// ---- shields

bool TapGuard::Shield::lasts() const { return Ticker::current().seenFor(since) < ticks; }

void TapGuard::shield(const Rect& place, double seconds) {
    std::erase_if(shields, [](const Shield& shield) { return !shield.lasts(); });
    shields.push_back({place, Ticker::current().now(), ticksOf(seconds)});
}

bool TapGuard::shielded(Point at) const {
    return std::ranges::any_of(shields,
                               [at](const Shield& shield) { return shield.lasts() && shield.place.contains(at); });
}

// ---- runs of taps

// A tap just beside the area of the last control isn't one more: a player who has chosen a chip may go on to the box
// beside it.
bool TapGuard::Run::goesOnAt(Point next) const {
    return near(next, at) && (area.contains(next) || near(next, at, tapSlip));
}

const Node* TapGuard::controlAt(Point at) const { return Touches::controlOf(root.hit(at)); }

std::int64_t TapGuard::sinceLastTap() const {
    return Ticker::current().now() - std::ranges::max(runs, {}, &Run::tapped).tapped;
}

// A repeated tap is meant for the control that got the first one. If another control lies there by now, the tap counts
// for it only if the player has had time to see it. Otherwise the player might, for example, stake money unawares.
bool TapGuard::admit(Point at) {
    if (runs.empty()) return !shielded(at);
    const auto pause = sinceLastTap();
    Run* run = continuedAt(at, pause >= ticksOf(look));
    if (!run) return !shielded(at);
    noteWhatLiesBeneath(*run);
    run->tapped = Ticker::current().now();
    return !shielded(at) && hasSeen(*run, at, pause);
}

TapGuard::Run* TapGuard::continuedAt(Point at, bool paused) {
    // A pause ends tapping by turns: a player may press the same two buttons in each round, one after the other.
    if (paused)
        for (Run& run : runs) run.taps = 1;
    const auto run = std::ranges::find_if(runs, [at](const Run& one) { return one.goesOnAt(at); });
    if (run == runs.end()) return nullptr;
    // After a tap elsewhere, the player has looked before he taps here again, unless his thumbs tap by turns.
    const bool byTurns = std::min(run->taps, runs.front().taps) > 1;
    return run == runs.begin() || paused || byTurns ? &*run : nullptr;
}

// Whether the player can mean what lies there now. `pause`: the ticks since his last tap.
bool TapGuard::hasSeen(const Run& run, Point at, std::int64_t pause) const {
    const Node* there = controlAt(at);
    if (!there && run.control) return false;  // the control is switched off for a moment, as SPIN is during a round
    if (run.control && (run.beneath == run.control || there == run.control)) return true;
    const bool looked = pause >= ticksOf(run.looked ? reactionTime : look);
    return Ticker::current().seenFor(run.beneathSince) >= ticksOf(looked || isHarmless(there) ? reactionTime : look);
}

void TapGuard::accept(const Node* control, Point at) {
    constexpr std::size_t thumbs = 2;
    const auto now = heard = Ticker::current().now();
    int taps = 1;
    for (const Run& run : runs)
        if (run.goesOnAt(at)) taps += run.taps;
    std::erase_if(runs, [at](const Run& run) { return run.goesOnAt(at); });
    runs.insert(runs.begin(), {control, at, control ? control->bounds(root) : Rect{}, taps, now, control, now, false});
    if (runs.size() > thumbs) runs.pop_back();
}

void TapGuard::lifted(const Node* control, Point begin, bool dragged) {
    const auto its = [&] { return std::ranges::find(runs, begin, &Run::at); };
    // A drag isn't a tap, however short: it may have stopped a list, and the next tap is for one of its rows.
    if (dragged) {
        if (its() != runs.end()) runs.erase(its());
        return;
    }
    if (its() == runs.end()) accept(control, begin);
    its()->tapped = heard = Ticker::current().now();
}

// ---- what lies beneath

void TapGuard::noteWhatLiesBeneath() {
    for (Run& run : runs) noteWhatLiesBeneath(run);
}

void TapGuard::noteWhatLiesBeneath(Run& run) {
    const Node* there = controlAt(run.at);
    if (std::exchange(run.beneath, there) != there) noteChange(run);
    if (!run.control) return;
    // A control that was off and comes back by itself asks something new, as HIT does for the next card.
    const bool wasOff = std::exchange(run.off, isOff(run.control));
    const bool isBack = wasOff && !run.off, byItself = heard < Ticker::current().now();
    const bool asksTheSame = run.control->goesOn() || isHarmless(run.control);
    if (isBack && byItself && !asksTheSame) run.control = nullptr;
}

void TapGuard::noteChange(Run& run) {
    run.beneathSince = Ticker::current().now();
    run.looked = sinceLastTap() >= ticksOf(look);
}

void TapGuard::treatAsNew(const Node& control) {
    for (Run& run : runs) {
        const Node* there = controlAt(run.at);
        if (control.holds(there) && isHarmless(there, &control)) continue;
        if (control.holds(run.control))
            run.control = nullptr;
        else if (!control.bounds(root).contains(run.at))
            continue;
        if (!there || control.holds(there)) noteChange(run);  // not if, for example, a message covers the control
    }
}

void TapGuard::removed(const Node& node) {
    for (Run& run : runs) {
        if (node.holds(run.control)) run.control = nullptr;
        if (node.holds(run.beneath)) run.beneath = nullptr, noteChange(run);
    }
}
