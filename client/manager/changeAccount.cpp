/*
 * Sends the request in the lobby's scope and guards only `answered` with the pop-up's, so closing
 * the pop-up doesn't cancel the change. The lobby must exist when this is called.
 */
#include "client/manager/changeAccount.h"

#include "client/Enviroment.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "engine/ui/Navigator.h"

void changeAccount(Scope& popUp, std::string_view action, Json fields, Fn changed,
                   std::function<void(bool accepted)> answered) {
    const auto heard = [changed = std::move(changed),
                        answered = popUp.guard(std::move(answered))](const Json& reply) mutable {
        // `changed` comes first, so `answered` already finds the change made.
        if (succeeded(reply)) changed();
        answered(succeeded(reply));
    };
    fields["ptype"] = "pointa";
    Scope& session = global.lobbyNav->screen(Enviroment::brand().lobbyId)->scope();  // a logout removes the lobby
    apiManager(session).callAPI("lobby", action, heard, std::move(fields));
}
