// An event with listeners. During the event, a listener may connect others, close its scope or dispose the sender.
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

    // Calls those who were listening before this call, in the order in which they were connected.
    void operator()(A... arguments) const {
        const auto kept = listeners;  // a listener may destroy the sender
        if (!kept) return;
        if (kept->raised == 0) kept->all.remove_if([](const Listener& l) { return !l.life->open; });
        ++kept->raised;
        auto listener = kept->all.begin();
        for (auto remaining = kept->all.size(); remaining > 0; --remaining, ++listener)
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
