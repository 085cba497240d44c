/*
 * Takes one request at a time from `ask` to a known result in `received`. `pending` keeps the
 * callbacks until then, and `sent` keeps the call, so that it can be repeated.
 */
#include "client/manager/Cashier.h"

#include "client/global.h"

#include <utility>

void Cashier::ask(std::string_view module, std::string_view action, Json fields, Callbacks callbacks, int timeoutMs) {
    // While a request is unsure, the new one is dropped, and the earlier one goes out again in its
    // place.
    if (sendAgain() || pending) return;
    pending = std::move(callbacks);
    garbled = false;
    balanceScope.close();
    sent.emplace(owner).setPlayerWaits();
    sent->callAPI(
        module, action, [this](const Json& reply) { received(reply); }, std::move(fields), timeoutMs);
    pending->onSent();
}

bool Cashier::sendAgain() {
    if (!unsure()) return false;
    // This must be a copy, since `emplace` destroys the call that `sent` holds.
    const apiManager earlier = *sent;
    sent.emplace(owner).setPlayerWaits();
    sent->callAgain(earlier, [this](const Json& reply) { received(reply); });
    pending->onSent();
    return true;
}

void Cashier::forget() {
    if (unsure()) pending.reset();
}

void Cashier::requestBalance() {
    if (!askBalance) return;
    balanceScope.renew();
    askBalance(balanceScope);
}

void Cashier::received(const Json& reply) {
    if (askBalance) global.credit.update(balanceIn(reply));
    // The request is no longer `pending` when the functions below are called, since they may send the next one.
    const Callbacks callbacks = *std::exchange(pending, std::nullopt);
    const bool silent = textOf(field(reply, "status")) == "request_timeout";
    // The server knows the request's id, but no longer has its reply.
    const bool forgotten = callbacks.onLost && field(reply, "error") == "duplicate_entry";
    if (!silent && !forgotten && callbacks.onReply(reply)) return;
    showUnreadable(reply);
    // The first unreadable reply only sets `garbled`, and the second gives the request up. A
    // timeout is tested first and so doesn't count: unreadable, timeout, unreadable still ends in
    // `onLost`.
    if (forgotten || (!silent && std::exchange(garbled, true) && callbacks.onLost)) {
        requestBalance();
        return callbacks.onLost(reply);
    }
    // Restored before `onUnsure` runs, so that the request can be sent again with the same
    // callbacks.
    pending = callbacks;
    callbacks.onUnsure();
}
