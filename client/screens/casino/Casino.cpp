#include "client/screens/casino/Casino.h"

#include "client/global.h"
#include "client/manager/apiManager.h"

void Casino::ask(std::string_view action, Json fields, std::function<void(const Json&)> heard) {
    fields["gameid"] = gameID;
    apiManager(scope()).callAPI(
        module, action,
        [heard = std::move(heard)](const Json& reply) {
            if (textOf(field(reply, "status")) == "ok")
                global.credit = numberOf(field(reply, "user", "pointa"), global.credit);
            heard(reply);
        },
        std::move(fields));
}
