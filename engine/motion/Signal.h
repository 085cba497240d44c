// An event that others listen to. Listeners may connect, close their scope or dispose the sender while it is raised.
#pragma once

#include "engine/motion/Scope.h"

#include <algorithm>
#include <functional>
#include <memory>
#include <vector>

template <class... A>
class Signal {
public:
    void connect(Scope& owner, std::function<void(A...)> call) {
        if (!owner.closed()) listeners->push_back({owner.lifeline(), std::move(call)});
    }

    // Reaches those who listened when it was raised, in the order in which they came.
    void operator()(A... arguments) const {
        const auto kept = listeners;  // the sender may go meanwhile
        std::erase_if(*kept, [](const Listener& l) { return !l.life->open; });
        const auto now = *kept;
        for (const Listener& l : now)
            if (l.life->open) l.call(arguments...);
    }

private:
    struct Listener {
        std::shared_ptr<const Scope::Life> life;
        std::function<void(A...)> call;
    };
    std::shared_ptr<std::vector<Listener>> listeners = std::make_shared<std::vector<Listener>>();
};
