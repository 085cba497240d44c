#include "engine/display/Touches.h"

#include "engine/display/Node.h"
#include "engine/motion/Ticker.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr double look = 0.75;  // within so many seconds, every player has looked at the screen

// In units of the stage.
constexpr double fingertip = 48;  // 7 mm on a phone
constexpr double slip = 16;       // how far apart two taps on the same spot can be

std::vector<Node*> routeTo(Node* target, bool alone) {
    std::vector<Node*> route{target};
    while (!alone && route.back()->parent()) route.push_back(route.back()->parent());
    std::ranges::reverse(route);
    return route;
}

// Whether nothing that the player touches in this node can cost money.
bool isHarmless(const Node* node) {
    while (node && !node->harmless()) node = node->parent();
    return node != nullptr;
}

bool near(Point one, Point other, double reach = fingertip) {
    return std::hypot(one.x - other.x, one.y - other.y) < reach;
}

}  // namespace

Touches::Touches(Node& root, std::function<void(Node*)> begins) : root(root), begins(std::move(begins)) {}

std::vector<Touches::Finger>::iterator Touches::find(int id) { return std::ranges::find(fingers, id, &Finger::id); }

void Touches::add(int finger, Touch::Phase phase, Point at) {
    const auto same = std::ranges::find(steps, finger, &Step::finger);
    if (same != steps.end() && same->phase == Touch::moved && phase == Touch::moved) {
        same->at = at;
        return;
    }
    if (same != steps.end()) deliver();
    steps.push_back({finger, phase, at});
}

void Touches::deliver() {
    std::vector<Message> messages;
    for (const Step& step : std::exchange(steps, {})) {
        if (step.phase == Touch::began)
            begin(step, messages);
        else
            proceed(step, messages);
        // Each tap is delivered before the next: a control that the first tap switches off must not get the second.
        if (step.phase == Touch::ended) send(std::exchange(messages, {}));
    }
    send(messages);
}

Node* Touches::controlOf(Node* touched) {
    while (touched && touched->ignoresTouches_) touched = touched->parent();
    return touched;
}

void Touches::noteWhatLiesBeneath() {
    for (Run& run : runs) noteWhatLiesBeneath(run);
}

void Touches::noteWhatLiesBeneath(Run& run) {
    const Node* there = controlOf(root.hit(run.at));
    if (std::exchange(run.beneath, there) != there) noteChange(run);
}

// A tap just beside the area of the last control isn't one more: a player who has chosen a chip may go on to the box
// beside it.
bool Touches::Run::goesOnAt(Point next) const {
    return near(next, at) && (area.contains(next) || near(next, at, slip));
}

void Touches::noteChange(Run& run) {
    run.beneathSince = Ticker::current().now();
    run.looked = sinceLastTap() >= ticksOf(look);
}

std::int64_t Touches::sinceLastTap() const {
    return Ticker::current().now() - std::ranges::max(runs, {}, &Run::tapped).tapped;
}

// A repeated tap is meant for the control that got the first one. If another control lies there by now, the tap counts
// for it only if the player has had time to see it. Otherwise the player might, for example, stake money unawares.
bool Touches::isUnintended(Point at) {
    if (runs.empty()) return shielded(at);
    const auto now = Ticker::current().now(), pause = sinceLastTap();
    const bool paused = pause >= ticksOf(look);
    // A pause ends tapping by turns: a player may press the same two buttons in each round, one after the other.
    if (paused)
        for (Run& run : runs) run.taps = 1;
    const auto run = std::ranges::find_if(runs, [at](const Run& one) { return one.goesOnAt(at); });
    if (run == runs.end()) return shielded(at);
    // Who comes back from another place has looked, unless he taps in both by turns, with two thumbs.
    if (run != runs.begin() && !paused && std::min(run->taps, runs.front().taps) == 1) return shielded(at);
    noteWhatLiesBeneath(*run);
    run->tapped = now;
    if (shielded(at)) return true;
    const Node* there = controlOf(root.hit(at));
    if (!there && run->control) return true;  // the control is switched off for a moment, as SPIN is during a round
    if (run->control && (run->beneath == run->control || there == run->control)) return false;
    const bool looked = pause >= ticksOf(run->looked ? reaction : look);
    return now - run->beneathSince < ticksOf(looked || isHarmless(there) ? reaction : look);
}

void Touches::beginRun(Node* touched, Point at) {
    constexpr std::size_t thumbs = 2;
    const Node* control = controlOf(touched);
    const auto now = Ticker::current().now();
    int taps = 1;
    for (const Run& run : runs)
        if (run.goesOnAt(at)) taps += run.taps;
    std::erase_if(runs, [at](const Run& run) { return run.goesOnAt(at); });
    runs.insert(runs.begin(), {control, at, control ? control->bounds(root) : Rect{}, taps, now, control, now, false});
    if (runs.size() > thumbs) runs.pop_back();
}

void Touches::treatAsNew(const Node& control) {
    cancelOn(control, Gone::untouchable);  // a finger that rests on the control was meant for its old meaning
    for (Run& run : runs) {
        if (control.holds(run.control))
            run.control = nullptr;
        else if (!control.bounds(root).contains(run.at))
            continue;
        const Node* there = controlOf(root.hit(run.at));
        if (!there || control.holds(there)) noteChange(run);  // not if, for example, a message covers the control
    }
}

void Touches::shield(const Rect& place, double seconds) {
    const auto now = Ticker::current().now();
    std::erase_if(shields, [now](const Shield& shield) { return now >= shield.until; });
    shields.push_back({place, now + ticksOf(seconds)});
}

bool Touches::shielded(Point at) const {
    return std::ranges::any_of(shields, [at, now = Ticker::current().now()](const Shield& shield) {
        return now < shield.until && shield.place.contains(at);
    });
}

void Touches::begin(const Step& step, std::vector<Message>& messages) {
    // If this finger still has a touch, the event that ended the touch was lost.
    if (const auto old = find(step.finger); old != fingers.end()) cancel(old);
    const bool scripted = step.finger == deliberate;
    if (!scripted && isUnintended(step.at)) return;
    Node* target = root.hit(step.at);
    hover(nullptr);
    begins(target);
    scripted ? runs.clear() : beginRun(target, step.at);
    if (!target) return;
    fingers.push_back({step.finger, target, step.at, step.at});
    messages.push_back({{step.finger, Touch::began, *target, step.at, step.at, step.at}, routeTo(target, false)});
}

void Touches::proceed(const Step& step, std::vector<Message>& messages) {
    const auto finger = find(step.finger);
    if (finger == fingers.end()) return;
    const Point at = step.phase == Touch::moved ? step.at : finger->at;
    if (step.phase == Touch::moved && at == finger->at) return;
    messages.push_back({{step.finger, step.phase, *finger->target, at, finger->at, finger->begin},
                        routeTo(finger->target, finger->alone)});
    finger->at = at;
    if (step.phase == Touch::moved) return;
    if (step.finger != deliberate) noteLifted(*finger);
    fingers.erase(finger);
}

void Touches::noteLifted(const Finger& finger) {
    const auto its = [&] { return std::ranges::find(runs, finger.begin, &Run::at); };
    // A drag isn't a tap, however short: it may have stopped a list, and the next tap is for one of its rows.
    if (!near(finger.at, finger.begin) || finger.alone) {
        if (its() != runs.end()) runs.erase(its());
        return;
    }
    if (its() == runs.end()) beginRun(finger.target, finger.begin);
    its()->tapped = Ticker::current().now();
}

void Touches::cancelAll() {
    deliver();
    while (!fingers.empty()) cancel(fingers.begin());
}

void Touches::cancel(std::vector<Finger>::iterator finger, const Node* except) {
    const Finger f = *finger;
    fingers.erase(finger);
    send({{{f.id, Touch::cancelled, *f.target, f.at, f.at, f.begin}, routeTo(f.target, f.alone)}}, except);
}

void Touches::hover(Node* target) {
    const auto now = target ? routeTo(target, false) : std::vector<Node*>{};
    const auto before = std::exchange(hovered, now);
    const auto tell = [](const std::vector<Node*>& all, const std::vector<Node*>& but, bool over) {
        for (Node* node : all)
            if (node->stage() && !std::ranges::count(but, node)) node->hovered(over);
    };
    tell(before, now, false);
    tell(now, before, true);
}

void Touches::claim(int id, Node& by) {
    const auto finger = find(id);
    if (finger == fingers.end()) return;
    Finger claimed = *finger;
    claimed.target = &by;
    claimed.alone = true;
    cancel(finger, &by);
    if (by.stage()) fingers.push_back(claimed);  // a node that was notified may have removed `by` from the stage
}

void Touches::withdraw(const Node& node, Gone how) {
    for (Run& run : runs) {
        if (how != Gone::removed) break;
        if (node.holds(run.control)) run.control = nullptr;
        if (node.holds(run.beneath)) run.beneath = nullptr, noteChange(run);
    }
    if (std::ranges::count(hovered, &node)) hover(node.parent());
    cancelOn(node, how);
}

void Touches::cancelOn(const Node& node, Gone how) {
    const auto lost = [&](const Finger& f) { return (how == Gone::removed || !f.lost) && node.holds(f.target); };
    for (auto finger = fingers.begin(); (finger = std::ranges::find_if(fingers, lost)) != fingers.end();) {
        // If a handler makes its own control untouchable, the touch is cancelled after the handler has returned. But a
        // node that is removed must be notified at once.
        if (sending > 0 && how != Gone::removed)
            finger->lost = true;
        else
            cancel(finger);
    }
}

// Whether the message should still be sent. If another handler has had the touch cancelled or claimed, its beginning
// and its moves aren't sent any more. Its end is always sent: a scroller needs it even if the tap has removed the row.
bool Touches::holds(const Message& message) {
    if (message.touch.phase == Touch::ended || message.touch.phase == Touch::cancelled) return true;
    const auto finger = find(message.touch.id);
    return finger != fingers.end() && finger->target == &message.touch.target;
}

// Calls the deepest nodes first, and each node only once, even if several fingers touch it.
void Touches::send(const std::vector<Message>& messages, const Node* except) {
    std::size_t depth = 0;
    for (const Message& m : messages) depth = std::max(depth, m.route.size());
    ++sending;
    std::vector<Touch> touches;
    while (depth-- > 0) {
        const auto on = [&](const Message& m) { return depth < m.route.size() ? m.route[depth] : nullptr; };
        for (auto first = messages.begin(); first != messages.end(); ++first) {
            Node* node = on(*first);
            if (!node || node == except || std::any_of(messages.begin(), first, [&](auto& m) { return on(m) == node; }))
                continue;
            touches.clear();
            for (auto m = first; m != messages.end(); ++m)
                if (on(*m) == node && holds(*m)) touches.push_back(m->touch);
            if (node->stage() && !touches.empty()) node->touched(touches);
        }
    }
    if (--sending > 0) return;
    for (auto lost = fingers.begin(); (lost = std::ranges::find(fingers, true, &Finger::lost)) != fingers.end();)
        cancel(lost);
}
