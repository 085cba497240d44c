// A second context beside the one that draws, with the same textures, for a thread that makes them.
#pragma once

#include "engine/draw/OpenGl.h"

#include <EGL/egl.h>

class SharedContext {
public:
    explicit SharedContext(OpenGl::Find);  // beside the current context
    ~SharedContext();
    SharedContext(const SharedContext&) = delete;

    bool enter() const;  // from now on the calling thread can use textures; false: not with this driver
    void leave() const;

private:
    EGLDisplay display = EGL_NO_DISPLAY;
    EGLContext context = EGL_NO_CONTEXT;
    PFNEGLMAKECURRENTPROC makeCurrent = nullptr;
    PFNEGLDESTROYCONTEXTPROC destroy = nullptr;
    PFNEGLRELEASETHREADPROC release = nullptr;
};
