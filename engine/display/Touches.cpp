#include "engine/display/Touches.h"

#include "engine/display/Node.h"
#include "engine/motion/Ticker.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace {

constexpr double nextTapWithin = 0.4;   // seconds from tap to tap of a player who taps on without a look
constexpr double noticed = 0.3;         // seconds after which a player has seen what has come, and can mean it
constexpr double longestRun = 1;        // seconds after which he is heard though he taps on
constexpr double shieldLasts = 0.4;     // seconds
constexpr double betweenAnswers = 0.8;  // seconds between two taps of which the second is meant by itself
constexpr double fingertip = 48;        // units, 7 mm on a phone
constexpr double slip = 16;             // units that a finger strays by when it taps the same spot twice

std::vector<Node*> routeTo(Node* target, bool alone) {
    std::vector<Node*> route{target};
    while (!alone && route.back()->parent()) route.push_back(route.back()->parent());
    std::ranges::reverse(route);
    return route;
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
        // One tap at a time: what the first switches off must not get the second.
        if (step.phase == Touch::ended) send(std::exchange(messages, {}));
    }
    send(messages);
}

// The control that a finger on this node means: the innermost node that listens to it, which stays when the pictures in
// it change. Null: there is none.
const Node* Touches::controlOf(const Node* touched) {
    while (touched && touched->deaf_) touched = touched->parent();
    return touched;
}

void Touches::look() {
    if (!latest) return;
    const Node* there = controlOf(root.hit(latest->at));
    if (std::exchange(latest->beneath, there) != there) latest->came = Ticker::current().now();
}

// Whoever taps again in the same place means the control that got his first tap, until he has seen what else has come
// there. If that control can't be reached any more, the tap mustn't do what lies there now.
bool Touches::forNobody(const Step& step) {
    if (step.finger == deliberate) return false;
    if (shielded(step.at)) return true;
    if (!latest || !near(step.at, latest->at)) return false;
    // Whoever has chosen a chip may go on to the box just beside it.
    if (!latest->area.contains(step.at) && !near(step.at, latest->at, slip)) return false;
    look();
    const auto now = Ticker::current().now();
    const bool tapsOn = now < std::exchange(latest->tapped, now) + ticksOf(nextTapWithin);
    if (now >= latest->came + ticksOf(tapsOn ? longestRun : noticed)) return false;
    return !latest->control || (latest->beneath != latest->control && controlOf(root.hit(step.at)) != latest->control);
}

void Touches::shield(const Rect& place) { shields.push_back({place, Ticker::current().now() + ticksOf(shieldLasts)}); }

void Touches::ask(const Node& node) {
    const Rect place = node.bounds(root);
    for (const Trace& trace : traces)
        if (place.contains(trace.at)) shields.push_back({place, trace.when + ticksOf(betweenAnswers), &node});
}

bool Touches::shielded(Point at) const {
    return std::ranges::any_of(shields, [this, at, now = Ticker::current().now()](const Shield& shield) {
        return now < shield.until && shield.place.contains(at) && (!shield.asks || shield.asks->holds(root.hit(at)));
    });
}

// Questions about money wait until the finger has paused, or has tapped elsewhere.
void Touches::trace(Point at) {
    const auto now = Ticker::current().now();
    std::erase_if(shields, [now, at](const Shield& shield) {
        return now >= shield.until || (shield.asks && !shield.place.contains(at));
    });
    for (Shield& shield : shields)
        if (shield.asks) shield.until = now + ticksOf(betweenAnswers);
    std::erase_if(traces, [now](const Trace& trace) { return now >= trace.when + ticksOf(betweenAnswers); });
    traces.push_back({at, now});
}

void Touches::begin(const Step& step, std::vector<Message>& messages) {
    // The end of this finger's last touch got lost.
    if (const auto old = find(step.finger); old != fingers.end()) cancel(old);
    if (step.finger != deliberate) trace(step.at);
    if (forNobody(step)) return;
    Node* target = root.hit(step.at);
    hover(nullptr);
    begins(target);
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
    latest.reset();
    // A drag isn't a tap, however short: it may have stopped a list, and the next tap is for one of its rows.
    if (near(at, finger->begin) && !finger->alone && step.finger != deliberate) {
        const Node* control = controlOf(finger->target);
        const Rect area = control ? control->bounds(root) : Rect{};
        const auto now = Ticker::current().now();
        latest = {control, finger->begin, area, control, now - ticksOf(longestRun), now};
    }
    fingers.erase(finger);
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
    if (by.stage()) fingers.push_back(claimed);  // whoever was told may have thrown it away
}

void Touches::withdraw(const Node& node, Gone how) {
    if (how == Gone::removed)
        std::erase_if(shields, [&node](const Shield& shield) { return shield.asks && node.holds(shield.asks); });
    if (how == Gone::removed && latest) {
        if (node.holds(latest->control)) latest->control = nullptr;
        if (node.holds(latest->beneath)) latest->beneath = nullptr, latest->came = Ticker::current().now();
    }
    if (std::ranges::count(hovered, &node)) hover(node.parent());
    const auto lost = [&](const Finger& f) { return !f.lost && node.holds(f.target); };
    for (auto finger = fingers.begin(); (finger = std::ranges::find_if(fingers, lost)) != fingers.end();) {
        // A handler that locks its own control hears of it afterwards; what is taken away must hear of it now.
        if (sending > 0 && how != Gone::removed)
            finger->lost = true;
        else
            cancel(finger);
    }
}

// What began or moved is of no interest any more once another handler had the touch cancelled or claimed. An end
// reaches all, though: a scroller must learn of it even when the row was removed by the tap.
bool Touches::holds(const Message& message) {
    if (message.touch.phase == Touch::ended || message.touch.phase == Touch::cancelled) return true;
    const auto finger = find(message.touch.id);
    return finger != fingers.end() && finger->target == &message.touch.target;
}

// Deepest nodes first; a node that several fingers concern is called once.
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
