/*
 * Turns a brand's id into the values in `global` that the rest of the client reads. The
 * constructor stores the id and loads the settings file; the static functions look the brand up by
 * that stored id at each call, so they depend on the constructor having run.
 */
#include "client/Enviroment.h"

#include "client/global.h"
#include "engine/log.h"
#include "engine/net/Http.h"
#include "engine/storage/Store.h"

#include <fstream>

namespace {

// Gives null if there is no file, and a discarded value instead of an exception if it isn't valid
// JSON. Neither is an object, which is how the constructor notices both.
Json readSettings(std::string_view brandId) {
    const auto file = folders::find("settings/" + std::string(brandId) + ".json");
    if (!file) return {};
    return Json::parse(std::ifstream(*file), nullptr, false);
}

std::vector<std::string> texts(const Json& list) {
    std::vector<std::string> out;
    for (const Json& entry : list) out.push_back(textOf(entry));
    return out;
}

}  // namespace

Enviroment::Enviroment(std::string_view country, std::string_view serverStatus) {
    // Comes first, since `brand()` below searches by it.
    global.country = country;
    global.serverStatus = serverStatus;
    global.brandname = brand().name;

    const Json settings = readSettings(country);
    if (!settings.is_object()) logLine("No settings for the brand " + global.country);
    global.topAgent = texts(field(settings, "agentCodes"));
    global.apiPath = texts(field(settings, "endpoints"));
    global.privateKeyClient = textOf(field(settings, "clientKey"));
    global.packAddress = textOf(field(settings, "packs"));
    // Without a positive number, the timeout stays as it was.
    if (const Money seconds = numberOf(field(settings, "silence")); seconds > 0) setStallTimeout(long(seconds));
}

const Brand& Enviroment::brand() { return brandOf(global.country); }

std::string_view Enviroment::appendhandler() { return brand().loginSuffixAt(global.serverStatus); }

int Enviroment::defaultFontHandler() {
    global.lang = brand().lang;
    global.FONT_NAME = brand().font;
    return brand().pickerRow;
}

MoneyRule Enviroment::moneyRule() { return {.cents = brand().cents, .decimal = global.decimal}; }
