#include "client/manager/changeAccount.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "engine/ui/Navigator.h"

#include <deque>
#include <map>
#include <string>

// The player's changes by their action. Of each action, only the first change is under way: the request of a nickname
// may have to be repeated, and would then replace a second nickname that the player has chosen since.
static std::map<std::string, std::deque<Fn>, std::less<>> changes;

void changeAccount(Scope& popUp, std::string_view action, Json fields, Fn changed,
                   std::function<void(bool accepted)> answered) {
    std::deque<Fn>& alike = changes[std::string(action)];
    const auto heard = [&alike, changed = std::move(changed),
                        answered = popUp.guard(std::move(answered))](const Json& reply) mutable {
        if (succeeded(reply)) changed();
        answered(succeeded(reply));
        alike.pop_front();
        if (!alike.empty()) alike.front()();
    };
    fields["ptype"] = "pointa";
    Scope& session = global.lobbyNav->screen(Enviroment::brand().lobbyId)->scope();  // a logout removes the lobby
    alike.push_back([&session, heard, action = std::string(action), fields = std::move(fields)] {
        apiManager(session).callAPI("lobby", action, heard, fields);
    });
    static Scope::Hold loggedOut;
    loggedOut = session.atClose([] {
        for (auto& [name, queue] : changes) queue.clear();
    });
    if (alike.size() == 1) alike.front()();
}
