#include "client/manager/Cashier.h"

#include "client/global.h"

#include <utility>

void Cashier::ask(std::string_view module, std::string_view action, Json fields, Effect effect, int timeoutMs) {
    if (again() || open) return;
    open = std::move(effect);
    garbled = false;
    asking.renew();
    sent.emplace(owner).playerWaits();
    sent->callAPI(
        module, action, [this](const Json& reply) { received(reply); }, std::move(fields), timeoutMs);
    open->waits();
}

bool Cashier::again() {
    if (!unsure()) return false;
    const apiManager earlier = *sent;
    sent.emplace(owner).playerWaits();
    sent->callAgain(earlier, [this](const Json& reply) { received(reply); });
    open->waits();
    return true;
}

void Cashier::forget() {
    if (unsure()) open.reset();
}

void Cashier::learnBalance() {
    if (askBalance) askBalance(asking);
}

void Cashier::received(const Json& reply) {
    if (askBalance) global.credit.take(balanceIn(reply));
    // The request is no longer open when the functions below are called, since they may send the next one.
    const Effect effect = *std::exchange(open, std::nullopt);
    const bool silent = textOf(field(reply, "status")) == "request_timeout";
    // The server knows the request's id, but no longer has its reply.
    const bool forgotten = effect.lost && field(reply, "error") == "duplicate_entry";
    if (!silent && !forgotten && effect.heard(reply)) return;
    showUnreadable(reply);
    if (forgotten || (!silent && std::exchange(garbled, true) && effect.lost)) {
        learnBalance();
        return effect.lost(reply);
    }
    open = effect;
    effect.unsure();
}
