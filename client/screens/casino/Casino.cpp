#include "client/screens/casino/Casino.h"

#include "client/global.h"

void Casino::sendMoneyRequest(std::string_view action, Json fields, Cashier::Callbacks callbacks) {
    fields["gameid"] = gameID;
    cashier.ask(module, action, std::move(fields), std::move(callbacks));
}

void Casino::ask(std::string_view action, Json fields, OnReply heard, CanRead reads) {
    fields.emplace("gameid", gameID);
    const auto answered = [heard = std::move(heard)](const Json& reply) {
        global.credit.update(balanceIn(reply));
        heard(reply);
    };
    apiManager request(scope());
    request.setPlayerWaits();
    request.askAgainUnless(std::move(reads));
    request.callAPI(module, action, answered, std::move(fields));
}

void Casino::poll(std::string_view action, Json fields, OnReply heard, bool awaited) {
    fields["gameid"] = gameID;
    const auto answered = [awaited, heard = std::move(heard)](const Json& reply) {
        if (awaited)
            global.credit.update(balanceIn(reply));
        else
            global.credit.updateFromPoll(balanceIn(reply));
        heard(reply);
    };
    apiManager2 request(scope());
    if (awaited) request.setPlayerWaits();
    request.callAPI(module, action, answered, std::move(fields));
}
