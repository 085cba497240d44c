/*
 * Reads providers and decides by the clock whether a draw still takes bets. `reasonsAgainstBets`
 * turns that decision into messages; an empty list means that bets on all the given dates are
 * possible. Closing times are read in the device's time zone but compared with the server's time.
 */
#include "client/screens/fourd/Provider.h"

#include "client/global.h"
#include "client/screens/fourd/controls.h"
#include "engine/device/Device.h"

namespace fourd {

bool Earlier::operator()(const std::string& one, const std::string& other) const {
    // With the text, two dates that can't be read still differ.
    const auto key = [](const std::string& date) { return std::pair(device::instantOf(date, "0:0:0"), date); };
    return key(one) < key(other);
}

void Result::read(const Fields& fields) {
    fields("date", date)("first", first)("second", second)("third", third);
    fields("special", special)("consolation", consolation);
}

void Provider::read(const Fields& fields) {
    fields("brand", brand)("name", name)("placebet", placebet)("nomorebet", nomorebet)("result", result);
}

bool Provider::takesBetsOn(const std::string& date, std::int64_t serverTime) const {
    // Without a readable closing time the draw takes no bets. The closing moment itself still
    // counts as open.
    const auto closes = device::instantOf(date, nomorebet);
    return dates.contains(date) && closes && serverTime <= *closes;
}

std::vector<std::string> reasonsAgainstBets(const Provider& provider, std::span<const std::string> dates,
                                            std::int64_t serverTime, bool all) {
    std::vector<std::string> messages;
    for (const std::string& date : dates) {
        // A day without a draw is sorted out first, so that it isn't reported as closed.
        if (!provider.dates.contains(date))
            messages.push_back(date + "," + provider.name + " " + translate("no_lottery"));
        else if (!provider.takesBetsOn(date, serverTime))
            messages.push_back(date + " " + provider.nomorebet + "," + provider.name + " " + langTranslate("stopBet"));
        if (!all && !messages.empty()) break;
    }
    return messages;
}

}  // namespace fourd
