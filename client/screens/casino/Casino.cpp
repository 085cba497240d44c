#include "client/screens/casino/Casino.h"

#include "client/global.h"

namespace {

std::optional<Money> balanceIn(const Json& reply) {
    return succeeded(reply) ? amountOf(field(reply, "user", "pointa")) : std::nullopt;
}

}  // namespace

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
    return [this, stamp = ++asked, heard = std::move(heard)](const Json& reply) {
        if (const auto balance = balanceIn(reply); balance && stamp > newestAnswered) {
            newestAnswered = stamp;
            global.credit = *balance;
        }
        heard(reply);
    };
}

void Casino::poll(std::string_view action, Json fields, Heard heard) {
    fields["gameid"] = gameID;
    const auto answered = [writes = global.credit.writes, heard = std::move(heard)](const Json& reply) {
        if (const auto balance = balanceIn(reply)) global.credit.poll(*balance, writes);
        heard(reply);
    };
    apiManager2(scope()).callAPI(module, action, answered, std::move(fields));
}
