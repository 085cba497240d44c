// A picture from an http or https address. It is empty until it has been loaded.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <string>

class RemoteImage : public Image {
public:
    explicit RemoteImage(std::string url = {});

    const std::string& url() const { return url_; }
    void url(std::string);  // a picture that was shown lately appears at once

    Signal<> arrived;  // a picture was loaded, so its size is known; not sent inside url(), nor if loading fails

private:
    std::string url_;
};
