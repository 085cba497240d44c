#include "engine/motion/Scope.h"

#include "engine/motion/Clock.h"

#include <algorithm>
#include <vector>

struct Scope::State {
    std::shared_ptr<const Life> life;
    Scope* parent = nullptr;
    std::vector<Scope*> children;
    std::vector<std::weak_ptr<Fn>> holds;
    std::size_t sweepAt = 16;
    std::unique_ptr<Clock> motion;
};

Scope::Scope() : state(std::make_shared<State>()) { state->life = life; }

Scope::Scope(Scope& parent) : Scope() {
    state->parent = &parent;
    parent.state->children.push_back(this);
    life->open = !parent.closed();
}

Scope::~Scope() {
    close();
    for (Scope* child : state->children) child->state->parent = nullptr;
    if (state->parent) std::erase(state->parent->state->children, this);
}

void Scope::close() {
    if (closed()) return;
    life->open = false;
    // Functions that are called in these loops may add and remove scopes, so the loops run over copies.
    const auto children = state->children;
    for (Scope* child : children)
        if (std::ranges::count(state->children, child)) child->close();
    for (const auto& hold : std::exchange(state->holds, {}))
        if (const Hold held = hold.lock()) (*held)();
}

void Scope::renew() {
    close();
    if (state->parent && state->parent->closed()) return;
    state->life = life = std::make_shared<Life>();
}

Clock& Scope::clock() {
    if (!state->motion) state->motion = std::make_unique<Clock>(*this);
    return *state->motion;
}

Scope::Hold Scope::atClose(Fn end) {
    auto hold = std::make_shared<Fn>(std::move(end));
    if (closed()) {
        (*hold)();
        return hold;
    }
    // A scope that lives as long as the application gets thousands of holds, one after another, so expired ones are
    // removed.
    if (state->holds.size() >= state->sweepAt) {
        std::erase_if(state->holds, [](const auto& old) { return old.expired(); });
        state->sweepAt = 2 * state->holds.size() + 16;
    }
    state->holds.push_back(hold);
    return hold;
}

std::shared_ptr<const Scope::Life> Scope::Tie::lifeline() const {
    const auto scope = state.lock();
    return scope && scope->life->open ? scope->life : nullptr;
}
