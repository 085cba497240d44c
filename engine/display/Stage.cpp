/*
 * Queues what fingers, mouse and keys do, and plays it out to the tree of nodes in a tick. The
 * public calls only append to `inputs`; the ticker then runs `handle`, which gathers touches in
 * `touches` and sends wheel turns and keys straight to a node. Requests for layout take a similar
 * way through a list of nodes. Lists and focus hold bare pointers, which `forgetLayOut` and
 * `withdraw` remove for a node.
 */
#include "engine/display/Stage.h"

#include "engine/display/Touches.h"
#include "engine/log.h"

#include <algorithm>

namespace {
struct Input {
    enum Kind { touch, hover, wheel, cancelTouches, key } kind;
    int finger = 0;
    Touch::Phase phase = Touch::began;
    Point at = {};
    KeyPress press = {};
    int notches = 0;
};
}  // namespace

struct Stage::State {
    explicit State(Stage& stage)
        : stage(stage), touches(root, [this](Node* target) {
              if (focus && !focus->holds(target)) this->stage.focus(nullptr);
          }) {
        ticker.every(Ticker::Phase::timer, [this] {
            touches.guard.noteWhatLiesBeneath();
            return true;
        });
    }

    Stage& stage;
    Ticker ticker;
    Scope scope;
    // `touches` is built from `root`, so `root` must be declared before it, and is then also
    // destroyed after it.
    Node root;
    Touches touches;
    Node* focus = nullptr;
    std::vector<Input> inputs, handled;
    std::vector<Node*> layouts, layingOut;

    void put(Input input) {
        // An empty list means that no call of `handle` is pending, so many inputs before a tick
        // ask for one call.
        if (inputs.empty()) ticker.queueInput([this] { handle(); });
        inputs.push_back(std::move(input));
    }

    void handle() {
        // A node's handler may press or move again. That input lands in the list just emptied and
        // queues a further call, so the loop never walks through a vector that grows.
        handled.swap(inputs);
        for (const Input& input : handled) {
            if (input.kind == Input::touch) {
                touches.add(input.finger, input.phase, input.at);
                continue;
            }
            // Touches gathered so far go out before any other input. This keeps the order of
            // events: a key pressed after a touch finds the focus as that touch left it.
            touches.deliver();
            if (input.kind == Input::hover)
                touches.hover(root.hit(input.at));
            else if (input.kind == Input::wheel)
                turnWheel(root.hit(input.at), input.notches);
            else if (input.kind == Input::cancelTouches)
                touches.cancelAll();
            else if (focus)
                focus->pressed(input.press);
            else
                stage.keyPressed(input.press);
        }
        touches.deliver();
        handled.clear();
    }

    static void turnWheel(Node* over, int notches) {
        while (over && !over->wheeled(notches)) over = over->parent();
    }

    void layOut() {
        layingOut.swap(layouts);
        for (std::size_t i = 0; i < layingOut.size(); ++i) {
            Node* node = layingOut[i];
            if (!node) continue;  // it left the stage meanwhile
            node->askedLayOut_ = false;
            node->layOut();
        }
        layingOut.clear();
    }
};

Stage::Stage() : state(std::make_unique<State>(*this)) {
    Node& root = state->root;
    root.stage_ = this;
    root.built_ = root.shown_ = root.ignoresTouches_ = true;
}

Stage::~Stage() {
    state->scope.close();
    state->root.clear();
}

Node& Stage::root() { return state->root; }
Scope& Stage::scope() { return state->scope; }
Ticker& Stage::ticker() { return state->ticker; }

void Stage::tick(bool drawn) {
    if (!state->ticker.awaitPendingWork(60))
        logLine("A request or another thread has taken more than a minute; ticks go on without it");
    state->ticker.tick(drawn);
}

void Stage::runTicks(int ticks) {
    while (ticks-- > 0) tick();
}

void Stage::runFor(double seconds) { runTicks(ticksOf(seconds)); }

// ---- fingers and keys

void Stage::press(Point at, int finger) { state->put({Input::touch, finger, Touch::began, at}); }
void Stage::move(Point at, int finger) { state->put({Input::touch, finger, Touch::moved, at}); }
void Stage::release(int finger) { state->put({Input::touch, finger, Touch::ended}); }
void Stage::hover(Point at) { state->put({.kind = Input::hover, .at = at}); }
void Stage::turnWheel(Point at, int notches) { state->put({.kind = Input::wheel, .at = at, .notches = notches}); }
void Stage::cancelTouches() { state->put({Input::cancelTouches}); }
void Stage::pressKey(KeyPress press) { state->put({.kind = Input::key, .press = std::move(press)}); }
void Stage::claim(const Touch& touch, Node& by) { state->touches.claim(touch.id, by); }

// A node that merely becomes untouchable keeps the focus. In the other cases the focus ends too if
// it lies within the node.
void Stage::withdraw(Node& node, Gone how) {
    state->touches.withdraw(node, how);
    if (how != Gone::untouchable && node.holds(state->focus)) focus(nullptr);
}

bool Stage::reachable(Node& node) const {
    if (node.stage() != this) return false;
    const Rect own = node.bounds(node);
    // The middle stands for the whole node, so one that is covered only at its edge is reachable.
    // A hit on a descendant counts too.
    const Point centre = node.toStage({own.x + own.width / 2, own.y + own.height / 2});
    if (!Rect{0, 0, size.width, size.height}.contains(centre) || state->touches.guard.shielded(centre)) return false;
    return node.holds(state->root.hit(centre));
}

bool Stage::tap(Node& node) {
    if (!reachable(node)) return false;
    const Rect own = node.bounds(node);
    press(node.toStage({own.x + own.width / 2, own.y + own.height / 2}), Touches::deliberate);
    release(Touches::deliberate);
    return true;
}

bool Stage::touched(const Node& node) const { return state->touches.touched(node); }
Node* Stage::controlAt(Point at) const { return Touches::controlOf(state->root.hit(at)); }

Node* Stage::focus() const { return state->focus; }

void Stage::focus(Node* node) {
    if (node && node->stage() != this) return;
    // The new focus is set before any handler hears of it, since a handler may call `focus` again.
    // The checks below then keep the outer call from announcing a focus that has already moved on.
    Node* before = std::exchange(state->focus, node);
    if (before == node) return;
    if (before) before->focused(false);
    if (node && state->focus == node) node->focused(true);
    if (state->focus == node) focusChanged(node);
}

void Stage::cancelInput() {
    withdraw(root(), Gone::untouchable);
    focus(nullptr);
}

void Stage::shield(const Node& node, double seconds) { state->touches.guard.shield(node.bounds(state->root), seconds); }
void Stage::treatAsNew(const Node& node) { state->touches.treatAsNew(node); }

// ---- layout

void Stage::layOut(Node& node) {
    if (state->layouts.empty()) state->ticker.queueLayOut([state = state.get()] { state->layOut(); });
    state->layouts.push_back(&node);
}

void Stage::forgetLayOut(Node& node) {
    // Entries become null rather than being erased, as `layOut` may be going through `layingOut`
    // by index, and an erased entry would make it skip one.
    std::ranges::replace(state->layouts, &node, nullptr);
    std::ranges::replace(state->layingOut, &node, nullptr);
}
