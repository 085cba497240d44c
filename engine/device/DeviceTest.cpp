/*
 * Follows launch arguments that come before a listener, during its life and after its scope has
 * closed, and checks that addresses with other schemes are refused.
 */
#include "engine/device/Device.h"

#include <gtest/gtest.h>

TEST(Device, LaunchArgumentsReachALateSubscriberOnce) {
    Ticker ticker;
    std::string heard;
    const auto hear = [&](const std::string& arguments) { heard += arguments + ";"; };
    Scope first, second;
    device::launched("a");
    device::onLaunch(first, hear);
    EXPECT_EQ(heard, "") << "never inside the call that asks";
    ticker.tick();
    device::onLaunch(second, hear);
    ticker.tick();
    device::launched("b");
    // From here "c" has no listener and waits for the third scope.
    second.close();
    device::launched("c");
    Scope third;
    device::onLaunch(third, hear);
    ticker.tick();
    EXPECT_EQ(heard, "a;b;c;");
}

TEST(Device, OpensOnlyWebAddresses) {
    for (const char* url : {"file:///etc/passwd", "javascript:alert(1)", "HTTPX://a", "", "tel:1"})
        EXPECT_FALSE(device::openUrl(url)) << url;
}
