#include "client/manager/changeAccount.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "engine/ui/Navigator.h"

void changeAccount(Scope& popUp, std::string_view action, Json fields, Fn changed,
                   std::function<void(bool accepted)> answered) {
    const auto heard = [changed = std::move(changed), answered = popUp.guard(std::move(answered)),
                        session = global.sessionKey](const Json& reply) mutable {
        if (session != global.sessionKey) return;  // another player may have logged in
        if (succeeded(reply)) changed();
        answered(succeeded(reply));
    };
    fields["ptype"] = "pointa";
    apiManager(global.lobbyNav->scope()).callAPI("lobby", action, heard, std::move(fields));
}
