#include "engine/display/Touches.h"

#include "engine/display/Node.h"

#include <algorithm>

namespace {

std::vector<Node*> routeTo(Node* target, bool alone) {
    std::vector<Node*> route{target};
    while (!alone && route.back()->parent()) route.push_back(route.back()->parent());
    std::ranges::reverse(route);
    return route;
}

}  // namespace

Touches::Touches(Node& root, std::function<void(Node*)> begins) : guard(root), root(root), begins(std::move(begins)) {}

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

void Touches::treatAsNew(const Node& control) {
    // A finger that rests on the control was meant for its old meaning.
    cancelWhere(Gone::untouchable, [&](const Finger& finger) {
        return control.holds(finger.target) && !TapGuard::isHarmless(finger.target, &control);
    });
    guard.treatAsNew(control);
}

void Touches::begin(const Step& step, std::vector<Message>& messages) {
    // If this finger still has a touch, the event that ended the touch was lost.
    if (const auto old = find(step.finger); old != fingers.end()) cancel(old);
    const bool scripted = step.finger == deliberate;
    if (!scripted && !guard.admit(step.at)) return;
    Node* target = root.hit(step.at);
    hover(nullptr);
    begins(target);
    // A control that is switched off gets no touch, but the player may have meant it, so the guard must know of it.
    scripted ? guard.forget() : guard.accept(controlOf(root.hit(step.at, true)), step.at);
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
    if (step.finger != deliberate) guard.lifted(controlOf(finger->target), finger->begin, finger->alone);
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

bool Touches::touched(const Node& node) const {
    return std::ranges::any_of(fingers, [&](const Finger& finger) { return node.holds(finger.target); });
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
    if (how == Gone::removed) guard.removed(node);
    if (std::ranges::count(hovered, &node)) hover(node.parent());
    cancelWhere(how, [&](const Finger& finger) { return node.holds(finger.target); });
}

void Touches::cancelWhere(Gone how, const std::function<bool(const Finger&)>& wanted) {
    const auto lost = [&](const Finger& finger) { return (how == Gone::removed || !finger.lost) && wanted(finger); };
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
bool Touches::isStillDue(const Message& message) {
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
                if (on(*m) == node && isStillDue(*m)) touches.push_back(m->touch);
            if (node->stage() && !touches.empty()) node->touched(touches);
        }
    }
    if (--sending > 0) return;
    for (auto lost = fingers.begin(); (lost = std::ranges::find(fingers, true, &Finger::lost)) != fingers.end();)
        cancel(lost);
}
