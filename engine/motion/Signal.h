// An event that others listen to. Listeners may connect, close their scope or dispose the sender while it is raised.
#pragma once

#include "engine/motion/Scope.h"

#include <functional>
#include <list>
#include <memory>

template <class... A>
class Signal {
public:
    Signal() = default;
    Signal(const Signal&) = delete;
    Signal& operator=(const Signal&) = delete;

    void connect(Scope& owner, std::function<void(A...)> call) {
        if (owner.closed()) return;
        if (!listeners) listeners = std::make_shared<Listeners>();
        listeners->all.push_back({owner.lifeline(), std::move(call)});
    }

    // Reaches those who listened when it was raised, in the order in which they came.
    void operator()(A... arguments) const {
        const auto kept = listeners;  // the sender may go meanwhile
        if (!kept) return;
        if (kept->raised == 0) kept->all.remove_if([](const Listener& l) { return !l.life->open; });
        ++kept->raised;
        auto listener = kept->all.begin();
        for (auto left = kept->all.size(); left > 0; --left, ++listener)
            if (listener->life->open) listener->call(arguments...);
        --kept->raised;
    }

private:
    struct Listener {
        std::shared_ptr<const Scope::Life> life;
        std::function<void(A...)> call;
    };
    struct Listeners {
        std::list<Listener> all;
        int raised = 0;  // calls under way; listeners are removed only when there is none
    };
    std::shared_ptr<Listeners> listeners;
};
