#include "client/widget/PwdResetWindow.h"

#include "client/parameters/lobbyInfo.h"
#include "client/testing/BrandForTest.h"
#include "engine/ui/Alert.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

namespace {

TEST(PwdResetWindow, SendsWhatTheRuleAllowsAndNamesOnlyARuleThatHolds) {
    const struct {
        const char *name, *brand;
        Json pattern;
        const char *fresh, *repeated;
        const char* objection;  // empty: it is sent
    } cases[] = {
        {"six letters", "fenwise", {}, "abcdef", "abcdef", ""},
        {"five letters", "fenwise", {}, "abcde", "abcde", "confirmpwincorrect pwrule"},
        {"two that differ", "fenwise", {}, "abcdef", "abcdeg", "confirmpwincorrect pwrule"},
        {"the server's rule", "fenwise", "^[0-9]{4}$", "1234", "1234", ""},
        {"against the server's rule", "fenwise", "^[0-9]{4}$", "abcdef", "abcdef", "confirmpwincorrect"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        BrandForTest brand(c.brand);
        lobbyInfo = {};
        lobbyInfo.takePattern(c.pattern);
        brand.server.answer("updatepassword", Json::object());
        const auto inputs = all<TextInput>(brand.nav.make<PwdResetWindow>());
        inputs.at(1)->text(c.fresh);
        inputs.at(2)->text(c.repeated);
        inputs.at(2)->entered();
        brand.stage.run(5);
        EXPECT_EQ(brand.server.requests("updatepassword").size(), *c.objection ? 0u : 1u);
        EXPECT_EQ(all<Alert>(brand.stage.root()).at(0)->words().message, *c.objection ? c.objection : "pwresetsuccess");
    }
}

}  // namespace
