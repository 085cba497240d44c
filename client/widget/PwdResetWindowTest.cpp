/*
 * Fills in and sends the password form under various password rules, against a test server. Each
 * case checks three results that belong together: whether a request went out, whether the stored
 * login is gone, and which message appears. An accepted password sends one request and deletes the
 * login; a refused one sends nothing and keeps it.
 */
#include "client/widget/PwdResetWindow.h"

#include "client/Enviroment.h"
#include "client/parameters/lobbyInfo.h"
#include "client/testing/ClientForTest.h"
#include "engine/storage/Store.h"
#include "engine/ui/Alert.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

namespace {

TEST(PwdResetWindow, SendsOnlyAllowedPasswordsAndExplainsOnlyTheUsualRule) {
    const struct {
        const char* name;
        bool compares;
        std::optional<std::string> pattern;
        const char *fresh, *repeated;
        const char* objection;  // empty: no objection, and the form is sent
    } cases[] = {
        {"six letters", true, {}, "abcdef", "abcdef", ""},
        {"five letters", true, {}, "abcde", "abcde", "confirmpwincorrect pwrule"},
        {"the two entries differ", true, {}, "abcdef", "abcdeg", "confirmpwincorrect pwrule"},
        {"the two entries differ, but only the server compares them", false, {}, "abcdef", "abcdeg", ""},
        {"the repeated password is too short", false, {}, "abcdef", "abc", "confirmpwincorrect pwrule"},
        {"the server's rule", true, "^[0-9]{4}$", "1234", "1234", ""},
        {"a rule that a part of the password fits", true, "[0-9]", "abcdef1", "abcdef1", ""},
        {"a rule that would take for ever to check", true, "^(a+)+$", "aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa!",
         "aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa!", "confirmpwincorrect"},
        {"a rule with too many states, which is ignored", true, "^((a?){100}){100}$", "aaa", "aaa",
         "confirmpwincorrect pwrule"},
        {"against the server's rule", true, "^[0-9]{4}$", "abcdef", "abcdef", "confirmpwincorrect"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        ClientForTest brand("fenwise");
        brand.nav.add(std::string(Enviroment::brand().lobbyId), std::make_unique<Node>());
        // Stored in advance so that the check below can tell whether the form has deleted it.
        Store::named("localData").set("username", "mira");
        // `lobbyInfo` is global, so without this a case would inherit the rule of the one before.
        lobbyInfo = {};
        // The pattern with too many states expects the text of the usual rule, so "aaa" must fail
        // by that rule and not by the pattern.
        lobbyInfo.setPasswordPattern(c.pattern);
        brand.server.answer("updatepassword", Json::object());
        // The inputs come in the order in which the window makes them: 0 is the current password,
        // which stays empty here, 1 the new one and 2 its repetition.
        const auto inputs = all<TextInput>(brand.nav.make<PwdResetWindow>(c.compares));
        inputs.at(1)->text(c.fresh);
        inputs.at(2)->text(c.repeated);
        inputs.at(2)->entered();
        brand.stage.runTicks(5);
        // `*c.objection` is the first character, which is zero for an empty string, so it tells
        // whether the case expects an objection.
        EXPECT_EQ(brand.server.requests("updatepassword").size(), *c.objection ? 0u : 1u);
        EXPECT_EQ(Store::named("localData").text("username").has_value(), *c.objection != 0)
            << "the stored login is deleted";
        EXPECT_EQ(all<Alert>(brand.stage.root()).at(0)->words().message, *c.objection ? c.objection : "pwresetsuccess");
    }
}

}  // namespace
