#include "client/widget/PwdResetWindow.h"

#include "client/parameters/lobbyInfo.h"
#include "client/testing/BrandForTest.h"
#include "engine/storage/Store.h"
#include "engine/ui/Alert.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

namespace {

TEST(PwdResetWindow, SendsWhatTheRuleAllowsAndNamesOnlyARuleThatHolds) {
    const struct {
        const char* name;
        bool compares;
        std::optional<std::string> pattern;
        const char *fresh, *repeated;
        const char* objection;  // empty: no objection, and the form is sent
    } cases[] = {
        {"six letters", true, {}, "abcdef", "abcdef", ""},
        {"five letters", true, {}, "abcde", "abcde", "confirmpwincorrect pwrule"},
        {"two that differ", true, {}, "abcdef", "abcdeg", "confirmpwincorrect pwrule"},
        {"two that differ, for the server to judge", false, {}, "abcdef", "abcdeg", ""},
        {"a repetition against the rule", false, {}, "abcdef", "abc", "confirmpwincorrect pwrule"},
        {"the server's rule", true, "^[0-9]{4}$", "1234", "1234", ""},
        {"a rule for a part of it", true, "[0-9]", "abcdef1", "abcdef1", ""},
        {"a rule that could be tried for ever", true, "^(a+)+$", "aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa!",
         "aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa!", "confirmpwincorrect"},
        {"a rule with too many states, which isn't taken", true, "^((a?){100}){100}$", "aaa", "aaa",
         "confirmpwincorrect pwrule"},
        {"against the server's rule", true, "^[0-9]{4}$", "abcdef", "abcdef", "confirmpwincorrect"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        BrandForTest brand("fenwise");
        Store::named("localData").set("username", "mira");
        lobbyInfo = {};
        lobbyInfo.setPasswordPattern(c.pattern);
        brand.server.answer("updatepassword", Json::object());
        const auto inputs = all<TextInput>(brand.nav.make<PwdResetWindow>(c.compares));
        inputs.at(1)->text(c.fresh);
        inputs.at(2)->text(c.repeated);
        inputs.at(2)->entered();
        brand.stage.runTicks(5);
        EXPECT_EQ(brand.server.requests("updatepassword").size(), *c.objection ? 0u : 1u);
        EXPECT_EQ(Store::named("localData").text("username").has_value(), *c.objection != 0) << "he is forgotten";
        EXPECT_EQ(all<Alert>(brand.stage.root()).at(0)->words().message, *c.objection ? c.objection : "pwresetsuccess");
    }
}

}  // namespace
