#include "client/screens/casino/Casino.h"

#include "client/global.h"

void Casino::sendMoneyRequest(std::string_view action, Json fields, Cashier::Effect effect) {
    fields["gameid"] = gameID;
    cashier.ask(module, action, std::move(fields), std::move(effect));
}

void Casino::ask(std::string_view action, Json fields, Heard heard, Reads reads) {
    fields.emplace("gameid", gameID);
    const auto answered = [heard = std::move(heard)](const Json& reply) {
        global.credit.take(balanceIn(reply));
        heard(reply);
    };
    apiManager request(scope());
    request.playerWaits();
    request.askAgainUnless(std::move(reads));
    request.callAPI(module, action, answered, std::move(fields));
}

void Casino::poll(std::string_view action, Json fields, Heard heard, bool awaited) {
    fields["gameid"] = gameID;
    const auto answered = [awaited, heard = std::move(heard)](const Json& reply) {
        if (awaited)
            global.credit.take(balanceIn(reply));
        else
            global.credit.takePolled(balanceIn(reply));
        heard(reply);
    };
    apiManager2 request(scope());
    if (awaited) request.playerWaits();
    request.callAPI(module, action, answered, std::move(fields));
}
