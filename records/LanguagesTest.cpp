/*
 * Checks that no language lacks a text that players may see, and that font sizes shrink as
 * intended. `textsOf` and `errorsOf` read one language's texts into maps by key, the first from a
 * file shared by all languages, the second from a file for each. The tests gather the required
 * keys in a set, and `missing` compares it with each language's map.
 */
#include "records/Languages.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <map>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>
#include <set>

namespace {

using Texts = std::map<std::string, std::string>;

const std::filesystem::path folder = TEXTS;

// Reads the section of one language. A language without a section gives an empty map, so the test
// reports all its keys as missing.
Texts textsOf(const Language& language) {
    // The file is loaded on the first call and kept, since all languages lie in it and the nodes
    // used below belong to this document.
    static const auto file = [] {
        pugi::xml_document document;
        const auto         result = document.load_file((folder / "lang.xml").c_str());
        EXPECT_TRUE(result) << result.description();
        return document;
    }();
    Texts texts;
    // `data()` works here because the codes are literals, which end in a zero character; a view
    // into a longer text would be read beyond its end.
    const auto section = file.child("language").find_child_by_attribute("lang", "name", language.code.data());
    for (const auto& text : section) {
        // Nodes other than elements have no key. Loose text, for example, would be entered under
        // an empty name.
        if (text.type() != pugi::node_element) continue;
        // `emplace` keeps the first text and ignores a second one, so a repeated key would go
        // unnoticed without this check.
        EXPECT_TRUE(texts.emplace(text.name(), text.text().get()).second) << text.name() << " occurs twice";
    }
    return texts;
}

// The last argument of `parse` turns exceptions off. A file that is absent or isn't valid JSON
// then gives a value that is no object, and so an empty map: the test lists the missing keys
// instead of ending at the first bad file.
Texts errorsOf(const Language& language) {
    std::ifstream file{folder / ("errmsg_" + std::string{language.code} + ".txt")};
    const auto    errors = nlohmann::json::parse(file, nullptr, false);
    return errors.is_object() ? errors.get<Texts>() : Texts{};
}

// Errors that the server may return.
constexpr std::string_view codes[] = {
    "signature_mismatch", "unknown_session", "system_maintenance", "game_maintenance", "unexpected_error",
    "params_need", "invalid_user", "mac_required", "user_require", "session_require", "insufficient_fund",
    "unknow_gameid", "unknow_action", "invalid_method", "repeat_dealstep", "agent_suppended",
    "requested_withdrawal", "invalid_betstake", "maxbet_exceeded", "nomorebet_allowed", "minbet_required",
    "gametable_inactive", "gametable_nofound", "maxuser_allowed", "invalid_ptype", "client_not_verified",
    "client_operating", "unknown_login_type", "freespin_pending", "invalid_action", "invalid_params",
    "login_require", "invalid_login", "version_incompatible", "invalid_email", "invalid_phone", "invalid_message",
    "seatindex_occupied", "reconnect_error", "request_timeout", "game_disconnected", "game_connect_failed",
    "insufficient_deposit", "minbuy_required", "maxbuy_exceeded", "iprules_restrict", "idle_timeout",
    "clearrolling_required", "operation_error", "verify_timeout", "service_unavailable", "curpass_incorrect",
    "newpass_invalid", "firmpass_incorrect", "invalid_bet_bankerplayer", "invalid_bet_dragontiger",
    "invalid_bet_bigsmall", "invalid_bet_oddeven", "maxbet_unit", "duplicate_entry", "insufficient_token",
    "duplicate_nickname",
};

// The keys that have a text in `all`, but none in `some`.
std::string missing(const std::set<std::string>& all, const Texts& some) {
    // The keys are joined into one text, so that a comparison with "" prints exactly which ones
    // are missing. An empty text counts as missing, too.
    std::string keys;
    for (const auto& key : all) {
        const auto text = some.find(key);
        if (text == some.end() || text->second.empty()) keys += key + " ";
    }
    return keys;
}

TEST(Languages, HaveEveryTextThatAnotherHas) {
    // The keys of all languages are united first, so a text that exists in just one language is
    // required of the others.
    std::set<std::string> all;
    for (const Language& language : languages) {
        for (const auto& [key, text] : textsOf(language)) {
            if (!key.starts_with("welcometo")) all.insert(key);  // these texts are empty on purpose
        }
    }
    // If no texts were read at all, `all` would be empty and the loop below would find nothing
    // missing.
    EXPECT_TRUE(all.contains("login"));
    for (const Language& language : languages) EXPECT_EQ(missing(all, textsOf(language)), "") << language.code;
}

TEST(Languages, ExplainEveryErrorOfTheServer) {
    std::set<std::string> all(std::begin(codes), std::end(codes));
    // Errors of the client itself, which refuses some actions.
    for (const auto& [own, text] : errorsOf(languages[0])) all.insert(own);
    for (const Language& language : languages) EXPECT_EQ(missing(all, errorsOf(language)), "") << language.code;
}

TEST(Languages, ShrinkTextsThatNeedMoreRoom) {
    // The points stand in the order of `languages`: English, Chinese, Vietnamese, Indonesian,
    // Thai. For `fontSize(25, 1, 2)`, Vietnamese gets 25 - 5 = 20, Indonesian 25 - 6 = 19 and Thai
    // 25 - 3 = 22. With 0 steps Vietnamese still loses 2 points.
    const struct {
        FontSize size;
        int      points[5];
    } cases[] = {
        {fontSize(23), {23, 23, 18, 23, 20}},
        {fontSize(25, 1, 2), {25, 25, 20, 19, 22}},
        {fontSize(50, 1, 5), {50, 50, 45, 35, 47}},
        {fontSize(30, 0, 1), {30, 30, 28, 27, 27}},
        {{.points = 20}, {20, 20, 20, 20, 20}},
    };
    for (const auto& c : cases) {
        for (int i = 0; i < 5; ++i) EXPECT_EQ(c.size.in(languages[i].code), c.points[i]) << languages[i].code;
    }
}

}  // namespace
