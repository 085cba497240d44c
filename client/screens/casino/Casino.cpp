#include "client/screens/casino/Casino.h"

#include "client/global.h"

apiManager Casino::ask(std::string_view action, Json fields, Heard heard) {
    fields["gameid"] = gameID;
    apiManager request(scope());
    request.callAPI(module, action, takingBalance(std::move(heard)), std::move(fields));
    return request;
}

void Casino::askAgain(const apiManager& earlier, Heard heard) {
    apiManager(scope()).callAgain(earlier, takingBalance(std::move(heard)));
}

Casino::Heard Casino::takingBalance(Heard heard) {
    return [heard = std::move(heard)](const Json& reply) {
        if (succeeded(reply)) global.credit = numberOf(field(reply, "user", "pointa"), global.credit);
        heard(reply);
    };
}
